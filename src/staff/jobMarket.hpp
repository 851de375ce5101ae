#pragma once

// A month on the job market; true: the first applicants of a new company.
void NeuesPersonal(bool spielstart);
