/*
 * Handles UTF-8 by widening it to whole characters, working on those and writing them back.
 * Numbers are written by number() and fixed(), which take at most 15 significant digits from a
 * value, and read by the parse() functions, which leave their target untouched on failure.
 * format() finds the placeholders and hands what follows the colon to Argument::formatted(), which
 * builds on fixed(), split() and parse(). Nothing here keeps state between calls.
 */
#include "engine/lang/Text.h"

#include <fmt/format.h>

#include <algorithm>
#include <charconv>
#include <chrono>
#include <cmath>

#include "engine/lang/Log.h"
#include "engine/lang/Number.h"

namespace text {

std::u32string characters(std::string_view utf8) {
  std::u32string all;
  all.reserve(utf8.size());
  for (std::size_t i = 0; i < utf8.size();) {
    const auto first = static_cast<unsigned char>(utf8[i++]);
    // How many bytes must follow the first. 0xC0 and 0xC1 could only begin needlessly long forms,
    // and 0xF5 and up would pass U+10FFFF, so they count as broken, like a stray continuation
    // byte.
    const int more = first < 0x80                    ? 0
                     : first >= 0xC2 && first < 0xE0 ? 1
                     : first >= 0xE0 && first < 0xF0 ? 2
                     : first >= 0xF0 && first < 0xF5 ? 3
                                                     : -1;
    char32_t character = more <= 0 ? first : first & (0x3F >> more);
    bool whole = more >= 0;
    for (int k = 0; k < more && whole; ++k) {
      // A byte that does not continue the character is not consumed: the next round reads it as a
      // first byte. So 0xE2 followed by "A" gives U+FFFD and then "A".
      whole = i < utf8.size() && (utf8[i] & 0xC0) == 0x80;
      if (whole) character = character << 6 | (utf8[i++] & 0x3F);
    }
    constexpr char32_t least[] = {0, 0x80, 0x800, 0x10000};
    // `whole` has to be tested first, because `more` may be -1 and is the index into `least`.
    // Refused are characters written with more bytes than they need, surrogates and anything past
    // U+10FFFF.
    whole = whole && character >= least[more] && character < 0x110000 &&
            (character < 0xD800 || character > 0xDFFF);
    all += whole ? character : U'\uFFFD';
  }
  return all;
}

// Spreads the bits over one to four bytes, six in each byte after the first: U+20AC becomes E2 82
// AC. Values are not checked here; characters() yields only valid ones.
std::string fromCharacters(std::u32string_view characters) {
  std::string utf8;
  utf8.reserve(characters.size());
  for (const char32_t c : characters) {
    if (c < 0x80) {
      utf8 += static_cast<char>(c);
    } else if (c < 0x800) {
      utf8 += {static_cast<char>(0xC0 | c >> 6), static_cast<char>(0x80 | (c & 0x3F))};
    } else if (c < 0x10000) {
      utf8 += {static_cast<char>(0xE0 | c >> 12), static_cast<char>(0x80 | (c >> 6 & 0x3F)),
               static_cast<char>(0x80 | (c & 0x3F))};
    } else {
      utf8 += {static_cast<char>(0xF0 | c >> 18), static_cast<char>(0x80 | (c >> 12 & 0x3F)),
               static_cast<char>(0x80 | (c >> 6 & 0x3F)), static_cast<char>(0x80 | (c & 0x3F))};
    }
  }
  return utf8;
}

int length(std::string_view utf8) {
  int units = 0;
  for (const char32_t c : characters(utf8)) units += c >= 0x10000 ? 2 : 1;
  return units;
}

// Keeps a character only if all its units lie inside the window. Where "a" is followed by a
// character of two units, a cut of 2 from 0 gives "a" alone, and a cut that starts at 2 leaves
// that character out.
std::string cut(std::string_view utf8, int start, int count) {
  std::u32string kept;
  int at = 0;
  for (const char32_t c : characters(utf8)) {
    const int units = c >= 0x10000 ? 2 : 1;
    if (at >= start && at - start + units <= count) kept += c;
    at += units;
  }
  return fromCharacters(kept);
}

std::string number(double value) {
  char text[32];
  return std::string(text, number(value, text));
}
char* number(double value, char* to) {
  const double size = std::fabs(value);
  // The size is checked before the cast, which is undefined for values that do not fit; NaN fails
  // the check too. Negative zero comes out as "0".
  if (size < 1e15) {
    const auto whole = static_cast<std::int64_t>(value);
    if (static_cast<double>(whole) == value) return std::to_chars(to, to + 32, whole).ptr;
  }
  // Most other numbers are a few decimals, such as 0.25.
  const double scaled = std::nearbyint(size * 1e4);
  // Taken only if the four decimals give back exactly this value. 0.25 becomes 2500, written as 0,
  // a point, then 2 and 5; the loop ends once nothing is left, so no trailing zeros appear.
  if (scaled < 1e15 && scaled / 1e4 == size) {
    const auto digits = static_cast<std::int64_t>(scaled);
    // The sign is written by hand, since the whole part of -0.25 is 0 and would lose it.
    if (value < 0) *to++ = '-';
    to = std::to_chars(to, to + 32, digits / 10000).ptr;
    *to++ = '.';
    for (int rest = static_cast<int>(digits % 10000), unit = 1000; rest > 0; unit /= 10) {
      *to++ = static_cast<char>('0' + rest / unit);
      rest %= unit;
    }
    return to;
  }
  // The shortest text that reads as this value, where it has no more than 15 digits, is also the
  // one rounded to 15, and much faster to get.
  if (size >= 1e-4 && size < 1e15) {
    const auto [end, error] = std::to_chars(to, to + 32, value, std::chars_format::fixed);
    // 16 characters are 15 digits and the point. Longer texts go on to the rounding below.
    if (error == std::errc() && end - to <= 16) return end;
  }
  if (!std::isfinite(value))
    return fmt::format_to(to, "{}",
                          std::isnan(value) ? "NaN"
                          : value < 0       ? "-Infinity"
                                            : "Infinity");
  return fmt::format_to(to, "{:.15G}", value);
}
// Adding 0 turns negative zero into plain zero, so that players never see "-0".
std::string shown(float value) { return fmt::format("{:.7G}", value + 0.0f); }

// Rounds the 15 digits that number() shows, halves away from zero: 0.125 gives 0.13.
std::string fixed(double value, int decimals) {
  if (!std::isfinite(value)) return number(value);
  decimals = std::clamp(decimals, 0, 99);
  const std::string shown = fmt::format("{:.14e}", std::fabs(value));  // 1.23456789012345e+02
  const int exponent = std::atoi(shown.c_str() + shown.find('e') + 1);
  std::string digits = shown.substr(0, 1) + shown.substr(2, 14);
  // How many of the 15 digits lie beyond the wanted decimals. For 0.125 with 2 decimals the
  // exponent is -1 and the surplus 13: twelve divisions leave 125, (125 + 5) / 10 is 13, and
  // padding to "013" puts the point at "0.13".
  const int surplus = 14 - exponent - decimals;
  if (surplus > 0) {
    // With a surplus above 15 the value is less than a tenth of the last place shown, so it rounds
    // to 0.
    std::int64_t whole = surplus > 15 ? 0 : std::stoll(digits);
    for (int i = 1; i < surplus; ++i) whole /= 10;
    digits = std::to_string((whole + 5) / 10);
  }
  // A negative surplus means that the 15 digits end too early; zeros fill the places up to the
  // last decimal.
  digits.append(std::max(-surplus, 0), '0');
  if (const int missing = decimals + 1 - static_cast<int>(digits.size()); missing > 0)
    digits.insert(0, missing, '0');
  // A value that rounds to zero loses its sign: -0.001 with 2 decimals gives "0.00".
  const bool negative = value < 0 && digits.find_first_not_of('0') != digits.npos;
  if (decimals > 0) digits.insert(digits.size() - decimals, ".");
  return (negative ? "-" : "") + digits;
}
std::string boolean(bool value) { return value ? "True" : "False"; }

namespace {
// Reads into a local and stores it only on success, so callers may set a default beforehand.
template <class Number>
bool parseWhole(std::string_view text, Number& value) {
  const std::string trimmed = trim(text);
  std::string_view digits = trimmed;
  // from_chars takes no plus sign, so one is removed. "+-5" keeps its plus and therefore fails.
  if (digits.starts_with('+') && !digits.starts_with("+-")) digits.remove_prefix(1);
  Number read{};
  const auto [end, error] = std::from_chars(digits.data(), digits.data() + digits.size(), read);
  // The number must use up the text: "12a" is refused, and so is a number too large for the type.
  if (error != std::errc() || end != digits.data() + digits.size()) return false;
  if constexpr (std::is_floating_point_v<Number>) {
    // from_chars also accepts "inf" and "nan", which count as no number here.
    if (!std::isfinite(read)) return false;
  }
  value = read;
  return true;
}
}  // namespace

bool parse(std::string_view text, int& value) { return parseWhole(text, value); }
bool parse(std::string_view text, std::int64_t& value) { return parseWhole(text, value); }
bool parse(std::string_view text, float& value) { return parseWhole(text, value); }
bool parse(std::string_view text, double& value) { return parseWhole(text, value); }

// Needs at least two forms. With three, 1 and 21 take the first, 3 and 22 the second, and 5, 10,
// 12 and 111 the third, as numbers ending in 10 to 19 go by their tens and not by their last
// digit.
static std::string formFor(std::int64_t number, const std::vector<std::string>& forms) {
  number = std::llabs(number);
  if (forms.size() < 3) return forms[number == 1 ? 0 : 1];
  const auto last = number % 10;
  if (number % 100 / 10 == 1 || last == 0 || last > 4) return forms[2];
  return forms[last == 1 ? 0 : 1];
}

std::string Argument::formatted(std::string_view format) const {
  // Comes before the test for numbers, so that a text argument such as "5" can choose a word as
  // well. A text that is no number counts as 0.
  if (format.find('|') != format.npos) {
    std::int64_t number = num::toInt64(number_);
    if (!numeric_) parse(text_, number);
    return formFor(number, split(format, '|'));
  }
  if (!numeric_ || format.empty()) return text_;
  int digits = 0;
  // Without a usable count, F, N and P show two decimals: "F" and "F99" both do.
  const bool given = parse(format.substr(1), digits) && digits >= 0 && digits <= 50;
  switch (format[0]) {
    case 'D':
    case 'd': {
      const std::string whole = fmt::format("{}", std::llabs(num::toInt64(number_)));
      // The sign does not count towards the width: -7 with D3 gives "-007".
      return (number_ < 0 ? "-" : "") +
             std::string(std::max(0, digits - static_cast<int>(whole.size())), '0') + whole;
    }
    case 'F':
    case 'f':
      return fixed(number_, given ? digits : 2);
    case 'X':
      return fmt::format("{:0{}X}", num::toInt64(number_), digits);
    case 'x':
      return fmt::format("{:0{}x}", num::toInt64(number_), digits);
    case 'N':
    case 'n': {
      std::string grouped = fixed(number_, given ? digits : 2);
      const std::size_t point = std::min(grouped.find('.'), grouped.size());
      const int first = grouped.starts_with('-') ? 1 : 0;
      // Works from right to left, so that the places still to come do not shift: "-1234567.50"
      // gets commas at 5 and then at 2. Stopping above `first` keeps a comma from following the
      // sign directly.
      for (int i = static_cast<int>(point) - 3; i > first; i -= 3) grouped.insert(i, ",");
      return grouped;
    }
    case 'P':
    case 'p':
      return fixed(number_ * 100, given ? digits : 2) + "%";
    default:
      break;
  }
  // "0", "00", "0.00", "0.##": digits that are always shown and digits shown when there are any.
  if (format.find_first_not_of("0#.,%") != format.npos) return text_;
  const std::size_t point = format.find('.');
  const std::string_view decimals = point == format.npos ? "" : format.substr(point + 1);
  // Rounds to all decimals of the pattern first; the loop below then removes zeros only from
  // places after its last "0". With "0.##", 1.5 goes from "1.50" to "1.5", and 2 from "2.00" to
  // "2", losing its point too.
  std::string made = fixed(number_, static_cast<int>(decimals.size()));
  const std::size_t kept =
      decimals.find_last_of('0') == decimals.npos ? 0 : decimals.find_last_of('0') + 1;
  for (std::size_t cut = decimals.size(); cut > kept && made.ends_with('0'); --cut) made.pop_back();
  if (made.ends_with('.')) made.pop_back();
  // The zeros before the point give the least number of whole digits: 7 in "00" gives "07".
  const auto wanted =
      std::count(format.begin(), format.begin() + std::min(point, format.size()), '0');
  const auto whole =
      static_cast<std::ptrdiff_t>(std::min(made.find('.'), made.size())) - (number_ < 0);
  if (whole < wanted) made.insert(number_ < 0 ? 1 : 0, std::string(wanted - whole, '0'));
  return made;
}

std::string format(std::string_view format, const std::vector<Argument>& arguments) {
  std::string made;
  for (std::size_t i = 0; i < format.size(); ++i) {
    const char c = format[i];
    // A doubled brace stands for a single one.
    if ((c == '{' || c == '}') && i + 1 < format.size() && format[i + 1] == c) {
      made += c;
      ++i;
      continue;
    }
    const std::size_t end = c == '{' ? format.find('}', i) : format.npos;
    if (end == format.npos) {
      made += c;
      continue;
    }
    const std::string_view inside = format.substr(i + 1, end - i - 1);
    const std::size_t colon = std::min(inside.find(':'), inside.size());
    int index = -1;
    // Only the brace is copied and the scan goes on right behind it, so a later placeholder still
    // works: in "{a {0}" the {0} is filled.
    if (!parse(inside.substr(0, colon), index) || index < 0 ||
        index >= static_cast<int>(arguments.size())) {
      made += c;
      continue;
    }
    made += arguments[index].formatted(colon < inside.size() ? inside.substr(colon + 1) : "");
    i = end;
  }
  return made;
}

std::vector<std::string> split(std::string_view text, char separator) {
  return split(text, std::string_view(&separator, 1));
}

// Gives at least one part, also for empty text, and keeps empty parts: "a||b" split at "|" has
// three.
std::vector<std::string> split(std::string_view text, std::string_view separator) {
  std::vector<std::string> parts;
  std::size_t start = 0;
  // An empty separator would be found at the same place forever, so the text then stays in one
  // part.
  for (std::size_t end; !separator.empty() && (end = text.find(separator, start)) != text.npos;) {
    parts.emplace_back(text.substr(start, end - start));
    start = end + separator.size();
  }
  parts.emplace_back(text.substr(start));
  return parts;
}

std::vector<int> splitInts(std::string_view text) {
  std::vector<int> numbers;
  for (const std::string& word : split(text, '|')) {
    // Empty entries are skipped, so an empty text gives an empty list and "1||2" gives two
    // numbers.
    if (word.empty()) continue;
    int number = 0;
    if (!parse(word, number)) {
      number = -1;
      Log::error("{:?} in the list {:?} is no whole number: -1 is taken", word, text);
    }
    numbers.push_back(number);
  }
  return numbers;
}

std::string join(const std::vector<std::string>& parts, std::string_view separator) {
  return fmt::format("{}", fmt::join(parts, separator));
}

std::string trim(std::string_view text) {
  constexpr std::string_view blanks = " \t\r\n\v\f";
  const std::size_t start = text.find_first_not_of(blanks);
  if (start == text.npos) return {};
  return std::string(text.substr(start, text.find_last_not_of(blanks) - start + 1));
}

// What was put in is not searched again, and matches do not overlap: "aa" to "b" turns "aaa" into
// "ba".
std::string replace(std::string_view text, std::string_view old, std::string_view with) {
  return old.empty() ? std::string(text) : join(split(text, old), with);
}

namespace {
// Scripts with two cases that our languages use: Latin, Greek, Cyrillic.
char32_t lowered(char32_t c) {
  // 0xD7 is the multiplication sign, which sits among the capitals.
  if ((c >= 'A' && c <= 'Z') || (c >= 0xC0 && c <= 0xDE && c != 0xD7)) return c + 32;
  if (c >= 0x100 && c <= 0x17F) {
    // Capitals and small letters alternate in this block. The capital is mostly the even code, but
    // the odd one in these two runs: 0x100 goes to 0x101, 0x141 to 0x142.
    const bool oddIsUpper = (c >= 0x139 && c <= 0x148) || (c >= 0x179 && c <= 0x17E);
    // These do not form a pair with their neighbour, so they stay as they are.
    if (c == 0x130 || c == 0x131 || c == 0x138 || c == 0x149 || c == 0x178 || c == 0x17F) return c;
    return (c % 2 == 1) == oddIsUpper ? c + 1 : c;
  }
  if (c >= 0x391 && c <= 0x3A9 && c != 0x3A2) return c + 32;
  if (c >= 0x410 && c <= 0x42F) return c + 32;
  if (c >= 0x400 && c <= 0x40F) return c + 80;
  return c;
}
char32_t raised(char32_t c) {
  if (c >= 'a' && c <= 'z') return c - 32;
  // Tries the distances that lowered() uses and takes a letter only if lowered() leads back from
  // it, so the two agree. 0x451 fails with 32, and 80 finds 0x401.
  for (const int step : {32, 80, 1}) {
    const char32_t upper = c - step;
    if (c > 0x7F && upper != c && lowered(upper) == c) return upper;
  }
  return c;
}
std::string mapped(std::string_view utf8, char32_t (*map)(char32_t)) {
  std::u32string all = characters(utf8);
  std::ranges::transform(all, all.begin(), map);
  return fromCharacters(all);
}
}  // namespace

std::string lower(std::string_view utf8) { return mapped(utf8, lowered); }
std::string upper(std::string_view utf8) { return mapped(utf8, raised); }
bool equalsIgnoringCase(std::string_view a, std::string_view b) { return lower(a) == lower(b); }

bool fieldNameBefore(std::string_view a, std::string_view b) {
  // Other characters rank from 1 to 256, so they fall between "_" and the letters at 1000 and up.
  const auto rank = [](char c) {
    if (c >= 'A' && c <= 'Z') return 1000 + (c - 'A');
    if (c >= 'a' && c <= 'z') return 1000 + (c - 'a');
    return c == '_' ? 0 : 1 + static_cast<unsigned char>(c);
  };
  const auto before = [&](char x, char y) { return rank(x) < rank(y); };
  if (std::ranges::lexicographical_compare(a, b, before)) return true;
  if (std::ranges::lexicographical_compare(b, a, before)) return false;
  // Reached only if the names differ in case alone or not at all. "name" comes before "Name";
  // equal names give false, as a sort requires.
  return a > b;  // lower case has the greater codes
}

std::string date(std::int64_t unixSeconds, std::string_view pattern) {
  using namespace std::chrono;
  const sys_seconds time{seconds(unixSeconds)};
  // Rounds down, not towards zero, so that the clock stays positive before 1970: -1 is 23:59:59 on
  // 1969-12-31.
  const sys_days day = floor<days>(time);
  const year_month_day date(day);
  const hh_mm_ss clock(time - day);
  const std::pair<std::string_view, int> parts[] = {
      {"yyyy", static_cast<int>(date.year())},
      {"MM", static_cast<int>(static_cast<unsigned>(date.month()))},
      {"dd", static_cast<int>(static_cast<unsigned>(date.day()))},
      {"HH", static_cast<int>(clock.hours().count())},
      {"mm", static_cast<int>(clock.minutes().count())},
      {"ss", static_cast<int>(clock.seconds().count())}};
  std::string made(pattern);
  for (const auto& [mark, value] : parts) {
    // Marks are replaced wherever they occur, even inside words. The digits put in cannot form a
    // later mark.
    made = replace(made, mark, fmt::format("{:0{}}", value, mark.size()));
  }
  return made;
}

}  // namespace text
