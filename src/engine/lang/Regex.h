// Regular expressions for what players type. \w stands for letters of any script. The time for a
// search grows with the lengths of text and pattern alone, whatever they hold.
#pragma once

#include <string_view>

// Whether the pattern occurs anywhere in the text.
bool matches(std::string_view text, std::string_view pattern);
