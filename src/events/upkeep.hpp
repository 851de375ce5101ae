#pragma once

// What changes on the market each month.
void UpdatePublisher();
void Kopierschutz();
void Lizenzen();
