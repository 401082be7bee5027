#include "engine/lang/Regex.h"

#include "engine/lang/Log.h"
#include "engine/lang/Text.h"

namespace {

bool isLetter(char32_t c) {
  if (c < 0x80) return (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z');
  // Beyond ASCII nearly all are letters; these are the signs.
  constexpr std::pair<char32_t, char32_t> signs[] = {
      {0x80, 0xA9},     {0xAB, 0xB4},     {0xB6, 0xB9},     {0xBB, 0xBF},     {0xD7, 0xD7},
      {0xF7, 0xF7},     {0x2000, 0x2070}, {0x20A0, 0x20CF}, {0x2190, 0x2BFF}, {0x3000, 0x3004},
      {0x3008, 0x3020}, {0xE000, 0xF8FF}, {0xFF00, 0xFF20}, {0xFFE0, 0xFFFF}, {0x1F000, 0x1FFFF}};
  return std::ranges::none_of(signs,
                              [c](auto range) { return c >= range.first && c <= range.second; });
}
bool isDigit(char32_t c) { return c >= '0' && c <= '9'; }

}  // namespace

// One letter out of several, or all but them.
struct Regex::Letters {
  std::vector<std::pair<char32_t, char32_t>> ranges;
  std::u32string classes;  // of w, d, s and their opposites W, D, S
  bool negated = false;

  bool has(char32_t c) const {
    bool found = std::ranges::any_of(
        ranges, [c](auto range) { return c >= range.first && c <= range.second; });
    for (const char32_t name : classes) found = found || inClass(c, name);
    return found != negated;
  }
  static bool inClass(char32_t c, char32_t name) {
    switch (name) {
      case 'w':
        return isLetter(c) || isDigit(c) || c == '_';
      case 'd':
        return isDigit(c);
      case 's':
        return (c >= 9 && c <= 13) || c == ' ' || c == 0xA0 || c == 0x3000;
      default:
        return !inClass(c, name + ('a' - 'A'));
    }
  }
};

// Reads a letter, or goes on at one or two other steps, counted from this one.
struct Regex::Step {
  enum Kind { Letter, Fork, Start, End } kind = Letter;
  int to = 1, orTo = 1;
  Letters letters = {};
};

class Regex::Parser {
 public:
  explicit Parser(std::u32string pattern) : pattern_(std::move(pattern)) {}

  std::vector<Step> all() {
    std::vector<Step> steps = alternatives();
    if (at_ != pattern_.size()) throw std::invalid_argument("a ) too many");
    return steps;
  }

 private:
  using Steps = std::vector<Step>;

  bool take(char32_t c) {
    const bool here = at_ < pattern_.size() && pattern_[at_] == c;
    at_ += here;
    return here;
  }
  char32_t next() {
    if (at_ == pattern_.size()) throw std::invalid_argument("the pattern ends too early");
    return pattern_[at_++];
  }
  static void append(Steps& steps, const Steps& more) {
    if (steps.size() + more.size() > 200'000) throw std::invalid_argument("too many repeats");
    steps.insert(steps.end(), more.begin(), more.end());
  }

  Steps alternatives() {
    std::vector<Steps> all{sequence()};
    while (take('|')) all.push_back(sequence());
    // Each but the last begins with a fork to the next and ends with a jump behind them all.
    std::size_t end = 2 * (all.size() - 1);
    for (const Steps& one : all) end += one.size();
    Steps steps;
    for (const Steps& one : all) {
      const bool last = &one == &all.back();
      if (!last) steps.push_back({Step::Fork, 1, static_cast<int>(one.size()) + 2});
      append(steps, one);
      const int over = static_cast<int>(end - steps.size());
      if (!last) steps.push_back({Step::Fork, over, over});
    }
    return steps;
  }

  Steps sequence() {
    Steps steps;
    while (at_ < pattern_.size() && pattern_[at_] != '|' && pattern_[at_] != ')')
      append(steps, repeated(one()));
    return steps;
  }

  Steps one() {
    const char32_t c = next();
    if (c == '^') return {{Step::Start}};
    if (c == '$') return {{Step::End}};
    if (c == '(') {
      if (take('?') && !take(':')) throw std::invalid_argument("a kind of group without support");
      Steps inside = alternatives();
      if (!take(')')) throw std::invalid_argument("a ) is missing");
      return inside;
    }
    if (c == '*' || c == '+' || c == '?') throw std::invalid_argument("nothing to repeat");
    Letters letters;
    if (c == '[') {
      letters = set();
    } else if (c == '.') {
      letters = {{{'\n', '\n'}}, {}, true};
    } else {
      addLetter(letters, c);
    }
    return {{Step::Letter, 1, 1, std::move(letters)}};
  }

  // Gives the letter, or 0 for a class such as \w.
  char32_t addLetter(Letters& letters, char32_t c) {
    if (c == '\\') {
      c = next();
      if (std::u32string_view(U"wdsWDS").find(c) != std::u32string_view::npos) {
        letters.classes += c;
        return 0;
      }
      if (isLetter(c) || isDigit(c)) {
        const std::size_t place = std::u32string_view(U"nrt").find(c);
        if (place == std::u32string_view::npos) throw std::invalid_argument("an unknown escape");
        c = U"\n\r\t"[place];
      }
    }
    letters.ranges.emplace_back(c, c);
    return c;
  }

  Letters set() {
    Letters letters;
    letters.negated = take('^');
    for (bool first = true; first || !take(']'); first = false) {
      const char32_t low = addLetter(letters, next());
      // A hyphen after a class or before the end is an ordinary letter.
      const bool range =
          low && at_ + 1 < pattern_.size() && pattern_[at_] == '-' && pattern_[at_ + 1] != ']';
      if (!range) continue;
      ++at_;
      Letters end;
      letters.ranges.back().second = addLetter(end, next());
      if (letters.ranges.back().second < low) throw std::invalid_argument("a range runs backwards");
    }
    return letters;
  }

  int number(int otherwise) {
    if (at_ == pattern_.size() || !isDigit(pattern_[at_])) return otherwise;
    int value = 0;
    while (at_ < pattern_.size() && isDigit(pattern_[at_]))
      value = std::min(value * 10 + static_cast<int>(pattern_[at_++] - '0'), 100'000);
    return value;
  }

  Steps repeated(const Steps& part) {
    int least = 1, most = 1;
    if (take('*')) {
      least = 0, most = -1;
    } else if (take('+')) {
      most = -1;
    } else if (take('?')) {
      least = 0;
    } else if (take('{')) {
      least = number(0);
      most = take(',') ? number(-1) : least;
      if (!take('}')) throw std::invalid_argument("a } is missing");
    } else {
      return part;
    }
    take('?');  // how much is taken makes no difference here
    Steps steps;
    const int size = static_cast<int>(part.size());
    for (int i = 0; i < least; ++i) append(steps, part);
    if (most < 0) {  // fork over the part, and back after it
      steps.push_back({Step::Fork, 1, size + 2});
      append(steps, part);
      steps.push_back({Step::Fork, -size - 1, -size - 1});
    }
    for (int i = least; i < most; ++i) {
      steps.push_back({Step::Fork, 1, size + 1});
      append(steps, part);
    }
    return steps;
  }

  std::u32string pattern_;
  std::size_t at_ = 0;
};

Regex::Regex(std::string_view pattern, bool ignoreCase) : ignoreCase_(ignoreCase) {
  try {
    steps_ = std::make_shared<std::vector<Step>>(Parser(text::characters(pattern)).all());
  } catch (const std::invalid_argument& error) {
    Log::warning("the pattern \"{}\" matches nothing: {}", pattern, error.what());
  }
}

bool Regex::matches(std::string_view utf8) const {
  if (!steps_) return false;
  const std::vector<Step>& steps = *steps_;
  std::vector<std::u32string> spellings{text::characters(utf8)};
  if (ignoreCase_) {
    spellings.push_back(text::characters(text::lower(utf8)));
    spellings.push_back(text::characters(text::upper(utf8)));
  }
  // All ways through the pattern are followed side by side, each step at most once per letter.
  const int end = static_cast<int>(steps.size()), length = static_cast<int>(spellings[0].size());
  std::vector<int> present, next, open, reached(steps.size() + 1, -1);
  const auto follow = [&](int start, int place, std::vector<int>& waiting) {
    for (open = {start}; !open.empty();) {
      const int at = open.back();
      open.pop_back();
      if (std::exchange(reached[at], place) == place) continue;
      if (at == end) return true;
      const Step& step = steps[at];
      if (step.kind == Step::Letter) waiting.push_back(at);
      if (step.kind == Step::Fork) open.insert(open.end(), {at + step.orTo, at + step.to});
      if ((step.kind == Step::Start && place == 0) || (step.kind == Step::End && place == length))
        open.push_back(at + 1);
    }
    return false;
  };
  for (int place = 0; place <= length; ++place) {
    if (follow(0, place, present)) return true;
    next.clear();
    for (const int at : place < length ? present : next) {
      const auto fits = [&](const std::u32string& text) {
        return steps[at].letters.has(text[place]);
      };
      if (std::ranges::any_of(spellings, fits) && follow(at + 1, place + 1, next)) return true;
    }
    std::swap(present, next);
  }
  return false;
}
