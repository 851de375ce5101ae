#pragma once

void Trends();                       // what is in fashion; every week
void SetTrend(int genre, int topic); // if one was out of fashion, another is now
