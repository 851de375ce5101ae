#pragma once

// What changes on the market each month.
void UpdatePublisher(); // the genre that each sells best
void Kopierschutz();    // copiers learn
void Lizenzen();        // which names are for sale
