#pragma once

// Asks a question over whatever is open. All else stands still until it is answered, and then goes on as if
// nothing had happened.
void Interrupt(int state);
// For the question's "no": leads back to what it interrupted. False if it was opened in the ordinary way.
bool EndInterruption();
