// Text functions of the game: UTF-8 in memory, lengths counted in UTF-16 units as the game's rules
// and its servers count them, numbers always with a point.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

namespace text {

// Lengths and cuts in UTF-16 units. A cut never splits a character.
int length(std::string_view utf8);
std::string cut(std::string_view utf8, int start, int count);
std::u32string characters(std::string_view utf8);  // a broken byte reads as U+FFFD
std::string fromCharacters(std::u32string_view characters);

// 15 significant digits, exponents as 1E-05 and 1E+15: a float 0.1 reads 0.100000001490116.
std::string number(double value);
char* number(double value, char* to);  // takes up to 32 characters, gives their end
// As players see it: up to 7 significant digits and no trailing zeros.
std::string shown(float value);
std::string fixed(double value, int decimals);
std::string boolean(bool value);  // "True", "False"
// Whole text as a number; false when it is none. Blanks around it are allowed.
bool parse(std::string_view text, int& value);
bool parse(std::string_view text, std::int64_t& value);
bool parse(std::string_view text, float& value);
bool parse(std::string_view text, double& value);

// Fills {0}, {1}, {0:D2}, {0:F1}, {0:N0}, {0:X2}. A missing argument leaves its placeholder, a
// surplus one is ignored, and no text makes it fail: formats come from tables and other players.
// "{0} {0:gem|gems}" has the word that goes with the number: one form for 1 and one for the rest,
// or three as in Russian, for 1, 2 and 5.
class Argument {
 public:
  Argument(std::string_view text) : text_(text) {}
  Argument(const char* text) : text_(text ? text : "") {}
  Argument(const std::string& text) : text_(text) {}
  Argument(bool value) : text_(boolean(value)) {}
  Argument(int value) : text_(std::to_string(value)), number_(value), numeric_(true) {}
  Argument(std::int64_t value)
      : text_(std::to_string(value)), number_(static_cast<double>(value)), numeric_(true) {}
  Argument(float value) : text_(shown(value)), number_(value), numeric_(true) {}
  Argument(double value) : text_(number(value)), number_(value), numeric_(true) {}
  std::string formatted(std::string_view format) const;

 private:
  std::string text_;
  double number_ = 0;
  bool numeric_ = false;
};
std::string format(std::string_view format, const std::vector<Argument>& arguments);

std::vector<std::string> split(std::string_view text, char separator);
std::vector<std::string> split(std::string_view text, std::string_view separator);
// Whole numbers between "|", as tables and the server list them. What is none is logged and reads
// -1.
std::vector<int> splitInts(std::string_view text);
std::string join(const std::vector<std::string>& parts, std::string_view separator);
std::string trim(std::string_view text);
std::string replace(std::string_view text, std::string_view old, std::string_view with);
// Case of any script; the number of characters stays the same.
std::string lower(std::string_view utf8);
std::string upper(std::string_view utf8);
bool equalsIgnoringCase(std::string_view a, std::string_view b);
// The order of field names on the game's TCP link: "_" before digits before letters, letters
// without regard to case; lower case comes first between names that differ in nothing else.
bool fieldNameBefore(std::string_view a, std::string_view b);

// Seconds since 1970 in UTC, by a pattern of yyyy, MM, dd, HH, mm and ss. See Clock::localDate.
std::string date(std::int64_t unixSeconds, std::string_view pattern = "yyyy-MM-dd HH:mm");

}  // namespace text
