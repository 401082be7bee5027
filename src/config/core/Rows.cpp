/*
 * Splits a cell at its bars and drops empty words: "a||b" gives a and b.
 */
#include "config/core/Rows.h"

namespace Conf {

std::vector<std::string> wordsOf(const std::string& cell) {
  std::vector<std::string> words = text::split(cell, '|');
  std::erase(words, "");
  return words;
}

}  // namespace Conf
