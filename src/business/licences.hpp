#pragma once

// The right to make so many games of a film, a book or a sport.

// One that the studio has already is good for as many games as a new one again, and for no more.
void BuyLicence(int licence);
int LicenceRefund(int licence); // however many games are left
void SellLicence(int licence);
