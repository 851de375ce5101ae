#pragma once
#include <string>
#include <string_view>

// Puts a name where a text says "<firma>", "<platform>" and the like. Without a name the text stays as it is.
std::string Filled(std::string text, std::string_view placeholder, std::string_view name);

// "Bugs: 28", with the colon that the player's language uses.
std::string Labelled(std::string_view label, std::string_view what);
std::string_view Colon();
// What the player's language puts between two sentences.
std::string_view SentenceGap();
