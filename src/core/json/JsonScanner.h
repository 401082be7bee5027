// The tokens of the game's JSON text. The codec (RuntimeJSON) makes values of them; tables are so
// many that their reader does without.
#pragma once

#include <array>

namespace VqJson {

class JsonScanner {
 protected:
  enum Token : char {
    None,  // the end of the text, or what is no token
    Blank,
    MapStart,
    MapEnd,
    ListStart,
    ListEnd,
    Colon,
    Comma,
    Quote,
    Number,
    True,
    False,
    Null
  };

  // The text ends with a 0, which is no token and no part of one.
  explicit JsonScanner(const std::string& text) : at_(text.c_str()), end_(at_ + text.size()) {}

  // The next token, which stays where it is. What follows a word is not looked at.
  Token token() {
    Token found = tokens[static_cast<unsigned char>(*at_)];
    while (found == Blank) found = tokens[static_cast<unsigned char>(*++at_)];
    return found < True ? found : word(found);
  }
  Token consume() {
    const Token found = token();
    at_ += found == None ? 0 : found == False ? 5 : found == True || found == Null ? 4 : 1;
    return found;
  }
  // What a map or list goes on with. Commas may be missing or repeated.
  Token next() {
    Token found = token();
    for (; found == Comma; found = token()) ++at_;
    return found;
  }

  // Whether this text stands next, in quotes and as it is.
  bool isNext(std::string_view text) const {
    const std::size_t size = text.size();
    return static_cast<std::size_t>(end_ - at_) > size + 1 && *at_ == '"' && at_[size + 1] == '"' &&
           std::memcmp(at_ + 1, text.data(), size) == 0;
  }
  // Where a text ends, or its first part that stands for another character.
  const char* plainEnd(const char* at) const {
    while (*at != '"' && *at != '\\' && at < end_) ++at;
    return at;
  }
  // Whatever stands first counts as the opening quote. False when the text ends inside.
  bool string(std::string& text);
  // Throws when none can be read.
  double number() {
    const char* const start = at_;
    double read = 0;
    return shortNumber(read) ? read : longNumber(start);
  }
  // Passes over a map or list.
  void skip();

  const char* at_;
  const char* end_;

 private:
  // What a token begins with tells what it is.
  static constexpr std::array<Token, 256> tokens = [] {
    std::array<Token, 256> all{};
    for (const char blank : {' ', '\t', '\n', '\r'}) all[blank] = Blank;
    for (char digit = '0'; digit <= '9'; ++digit) all[digit] = Number;
    all['-'] = Number;
    all['{'] = MapStart;
    all['}'] = MapEnd;
    all['['] = ListStart;
    all[']'] = ListEnd;
    all[':'] = Colon;
    all[','] = Comma;
    all['"'] = Quote;
    all['t'] = True;
    all['f'] = False;
    all['n'] = Null;
    return all;
  }();

  Token word(Token first) const {
    return startsWith(first == True ? "true" : first == False ? "false" : "null") ? first : None;
  }
  bool startsWith(std::string_view word) const {
    return std::string_view(at_, end_ - at_).starts_with(word);
  }
  bool escape(std::string& text);
  bool unit(char32_t& unit);

  // Up to 15 digits are exact in a double, and so is one division by a power of ten.
  bool shortNumber(double& read) {
    static constexpr double powers[] = {1e0, 1e1, 1e2,  1e3,  1e4,  1e5,  1e6, 1e7,
                                        1e8, 1e9, 1e10, 1e11, 1e12, 1e13, 1e14};
    const bool negative = *at_ == '-';
    at_ += negative;
    const char *const first = at_, *point = nullptr;
    std::int64_t digits = 0;
    for (; at_ - first < 16; ++at_) {
      if (*at_ >= '0' && *at_ <= '9') {
        digits = digits * 10 + (*at_ - '0');
      } else if (*at_ == '.' && !point && at_ > first) {
        point = at_;
      } else {
        break;
      }
    }
    if (at_ == first || at_ - first == 16 || isOfNumber(*at_)) return false;
    read = static_cast<double>(negative ? -digits : digits);
    if (point) read /= powers[at_ - point - 1];
    return true;
  }
  double longNumber(const char* start);
  static bool isOfNumber(char c) {
    return (c >= '0' && c <= '9') || c == '+' || c == '-' || c == '.' || c == 'e' || c == 'E';
  }
};

}  // namespace VqJson
