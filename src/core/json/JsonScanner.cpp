/*
 * Reads strings, long numbers and unwanted values from JSON text, all moving the one position at_
 * towards end_. string copies plain runs and passes escapes to escape, which reads character codes
 * with unit. False means that the text ended too soon; what is malformed throws JsonError.
 */
#include "core/json/JsonScanner.h"

#include <charconv>

#include "engine/store/Json.h"

namespace VqJson {

bool JsonScanner::string(std::string& text) {
  token();
  // The first step passes the opening quote, on which token must have stopped.
  for (++at_; at_ < end_;) {
    const char* const start = at_;
    at_ = plainEnd(start);
    text.append(start, at_);
    if (at_ == end_) break;
    if (*at_++ == '"') return true;
    if (at_ == end_ || !escape(text)) break;
  }
  return false;
}

bool JsonScanner::escape(std::string& text) {
  // The two texts run in parallel: n is at place 5, and place 5 of the meanings is the line feed.
  static constexpr std::string_view letters = "\"\\/bfnrt", meanings = "\"\\/\b\f\n\r\t";
  const char letter = *at_++;
  if (const std::size_t place = letters.find(letter); place != letters.npos) {
    text += meanings[place];
  } else if (letter == 'u') {
    char32_t character = 0;
    if (!unit(character)) return false;
    // Two halves make one character.
    if (character >= 0xD800 && character < 0xDC00 && startsWith("\\u")) {
      // Kept so that a second code that is no low half is read again as a character of its own.
      const char* const second = at_;
      char32_t low = 0;
      at_ += 2;
      if (!unit(low)) return false;
      if (low >= 0xDC00 && low < 0xE000) {
        // D83D and DE00 give 0x10000 + 0xF400 + 0x200 = 0x1F600.
        character = 0x10000 + ((character - 0xD800) << 10) + (low - 0xDC00);
      } else {
        at_ = second;
      }
    }
    // A half left alone is no character and becomes the replacement character.
    if (character >= 0xD800 && character < 0xE000) character = 0xFFFD;
    text += text::fromCharacters({&character, 1});
  } else {
    // Any other character is left out, with all of its bytes.
    while (at_ < end_ && (*at_ & 0xC0) == 0x80) ++at_;
  }
  return true;
}

// The four digits after \u. False when fewer characters are left.
bool JsonScanner::unit(char32_t& unit) {
  // Four characters of UTF-8 take at most 16 bytes, enough to tell text that ends early from wrong
  // digits.
  const std::string_view left(at_, std::min<std::size_t>(end_ - at_, 16));
  if (text::length(left) < 4) return false;
  std::uint32_t read = 0;
  const auto [end, error] = std::from_chars(at_, at_ + 4, read, 16);
  if (error != std::errc() || end != at_ + 4) {
    throw JsonError("\\u stands before what is no character code: " + std::string(left));
  }
  unit = read;
  at_ += 4;
  return true;
}

double JsonScanner::longNumber(const char* start) {
  for (at_ = start; isOfNumber(*at_);) ++at_;
  double read = 0;
  const auto [end, error] = std::from_chars(start, at_, read);
  if (end == at_ && error == std::errc()) return read;
  // Too small for a double is 0, too large is no number.
  long double wide = 0;
  // Where long double has the wider range, 1e-400 is read here and gives 0, while 1e400 is not
  // below 1 and throws.
  if (end == at_ && std::from_chars(start, at_, wide).ec == std::errc() && std::fabs(wide) < 1)
    return 0;
  throw JsonError("this is no number: " + std::string(start, std::min(at_, start + 40)));
}

void JsonScanner::skip() {
  for (int open = 0; token(), at_ < end_;) {
    if (*at_ == '"') {
      // Read as a string so that brackets inside it are not counted.
      std::string ignored;
      string(ignored);
      continue;
    }
    // Both kinds of bracket share one count, without a check that they match: {"a":[1]} goes 1, 2,
    // 1, 0 and ends.
    open += *at_ == '{' || *at_ == '[';
    open -= *at_ == '}' || *at_ == ']';
    ++at_;
    if (open == 0) return;
  }
}

}  // namespace VqJson
