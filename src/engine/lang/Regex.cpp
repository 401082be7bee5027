/*
 * Widens UTF-8 text and pattern to one wchar_t per character, then searches the one for the other.
 */
#include "engine/lang/Regex.h"

#include <locale>
#include <regex>

#include "engine/lang/Text.h"

static std::wstring wide(std::string_view utf8) {
  const std::u32string letters = text::characters(utf8);
  return {letters.begin(), letters.end()};
}

bool matches(std::string_view text, std::string_view pattern) {
  std::wregex wanted;
  // Must come before assign(): imbue() drops a pattern already set.
  wanted.imbue(std::locale("C.UTF-8"));
  // A hyphen after a class begins no range.
  const std::string plain = text::replace(pattern, R"(\w-)", R"(\w\-)");
  // Back-references are refused here, as they need backtracking.
  wanted.assign(wide(plain), std::regex::ECMAScript | std::regex_constants::__polynomial);
  return std::regex_search(wide(text), wanted);
}
