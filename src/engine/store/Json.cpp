#include "engine/store/Json.h"

namespace {

constexpr int maxDepth = 100;

class Reader {
 public:
  Reader(std::string_view text, std::string_view file, json::Lines* lines)
      : text_(text), file_(file), lines_(lines) {
    if (text_.starts_with("\xEF\xBB\xBF")) at_ = 3;
  }

  Value document() {
    Value value = next();
    if (peek() != 0 || at_ < text_.size()) fail("there is more after the end");
    return value;
  }

 private:
  [[noreturn]] void fail(std::string_view problem) const {
    throw JsonError(fmt::format("{}:{}: {}", file_, line_, problem));
  }

  // The next character that counts; 0 at the end. Line ends stand nowhere but before these.
  char peek() {
    for (; at_ < text_.size(); ++at_) {
      if (text_.substr(at_).starts_with("//")) at_ = std::min(text_.find('\n', at_), text_.size());
      if (at_ == text_.size()) break;
      if (std::string_view(" \t\r\n").find(text_[at_]) == std::string_view::npos) return text_[at_];
      line_ += text_[at_] == '\n';
    }
    return 0;
  }
  bool take(char wanted) {
    if (peek() != wanted || at_ == text_.size()) return false;
    ++at_;
    return true;
  }

  Value next() {
    if (depth_ == maxDepth) fail("nested too deeply");
    const char first = peek();
    if (first == '{') return map();
    if (first == '[') return list();
    if (first == '"') return string();
    if (first == '-' || std::isdigit(static_cast<unsigned char>(first))) return number();
    for (const auto& [word, value] :
         {std::pair<std::string_view, Value>("true", true), {"false", false}, {"null", Value()}}) {
      if (!text_.substr(at_).starts_with(word)) continue;
      at_ += word.size();
      return value;
    }
    fail("a value is missing");
  }

  Value map() {
    ValueMap map;
    ++at_, ++depth_;
    if (!take('}')) {
      do {
        if (peek() != '"') fail("a name in quotes is missing");
        const std::string name = string();
        if (map.contains(name)) fail("\"" + name + "\" stands here twice");
        if (!take(':')) fail("a : is missing after \"" + name + "\"");
        peek();
        const int line = line_;
        Value value = next();
        Value& kept = map[name] = std::move(value);
        if (lines_) (*lines_)[&kept] = line;
      } while (take(','));
      if (!take('}')) fail("a , or } is missing");
    }
    --depth_;
    return map;
  }

  Value list() {
    ValueList list;
    std::vector<int> lines;
    ++at_, ++depth_;
    if (!take(']')) {
      do {
        peek();
        lines.push_back(line_);
        list.push_back(next());
      } while (take(','));
      if (!take(']')) fail("a , or ] is missing");
    }
    for (std::size_t i = 0; lines_ && i < list.size(); ++i) (*lines_)[&list[i]] = lines[i];
    --depth_;
    return list;
  }

  Value number() {
    const std::size_t start = at_;
    skip("-");
    if (!skip("0")) digits();
    const bool fraction = skip(".") && digits();
    const bool exponent = skip("eE") && (skip("+-"), digits());
    const std::string_view number = text_.substr(start, at_ - start);
    std::int64_t whole = 0;
    if (!fraction && !exponent && text::parse(number, whole)) {
      return whole == static_cast<int>(whole) ? Value(static_cast<int>(whole)) : Value(whole);
    }
    double real = 0;
    if (!text::parse(number, real)) fail("the number is too large");
    return real;
  }
  bool skip(std::string_view oneOf) {
    const bool found = at_ < text_.size() && oneOf.find(text_[at_]) != oneOf.npos;
    at_ += found;
    return found;
  }
  bool digits() {
    if (!skip("0123456789")) fail("a digit is missing");
    while (skip("0123456789")) {
    }
    return true;
  }

  std::string string() {
    std::string out;
    for (++at_; at_ < text_.size(); ++at_) {
      const auto c = static_cast<unsigned char>(text_[at_]);
      if (c < ' ') break;
      if (c == '"') return ++at_, out;
      if (c != '\\') {
        out += text_[at_];
      } else {
        escape(out);
      }
    }
    fail("a text does not end on its line");
  }

  void escape(std::string& out) {
    static constexpr std::string_view letters = "\"\\/bfnrt", meanings = "\"\\/\b\f\n\r\t";
    const char letter = ++at_ < text_.size() ? text_[at_] : ' ';
    if (const std::size_t place = letters.find(letter); place != letters.npos) {
      out += meanings[place];
    } else if (letter == 'u') {
      char32_t character = unit();
      const bool first = character >= 0xD800 && character < 0xDC00;
      if (first && text_.substr(at_ + 1).starts_with("\\u")) {  // two halves make one character
        at_ += 2;
        character = 0x10000 + ((character - 0xD800) << 10) + (unit() - 0xDC00);
      }
      if ((character >= 0xD800 && character < 0xE000) || character > 0x10FFFF) character = 0xFFFD;
      out += text::fromCharacters(std::u32string_view(&character, 1));
    } else {
      fail("a \\ stands before a letter that it does not belong to");
    }
  }
  // The four digits after \u; stays on the last one.
  char32_t unit() {
    char32_t unit = 0;
    for (int i = 0; i < 4; ++i) {
      const char digit = ++at_ < text_.size() ? text_[at_] : ' ';
      if (!std::isxdigit(static_cast<unsigned char>(digit))) fail("\\u needs four digits");
      unit =
          unit * 16 + static_cast<char32_t>(digit <= '9' ? digit - '0' : (digit | 32) - 'a' + 10);
    }
    return unit;
  }

  std::string_view text_;
  std::string file_;
  json::Lines* lines_;
  std::size_t at_ = 0;
  int line_ = 1, depth_ = 0;
};

std::string inQuotes(std::string_view text) {
  static constexpr std::string_view special = "\"\\\b\f\n\r\t", letters = "\"\\bfnrt";
  std::string out = "\"";
  for (const char c : text) {
    if (const std::size_t place = special.find(c); place != special.npos) {
      out += {'\\', letters[place]};
    } else if (static_cast<unsigned char>(c) < ' ') {
      out += fmt::format("\\u{:04x}", static_cast<int>(c));
    } else {
      out += c;
    }
  }
  return out + '"';
}

// The point keeps a whole float a float when it is read again. What is no number has no JSON form.
template <class Real>
std::string real(Real value) {
  if (!std::isfinite(value)) return "null";
  const std::string digits = fmt::format("{}", value);
  return digits.find_first_of(".e") == digits.npos ? digits + ".0" : digits;
}

std::string scalar(const Value& value) {
  if (value.isNone()) return "null";
  if (const auto* found = value.get<std::string>()) return inQuotes(*found);
  if (const auto* found = value.get<bool>()) return *found ? "true" : "false";
  if (const auto* found = value.get<float>()) return real(*found);
  if (const auto* found = value.get<double>()) return real(*found);
  if (value.isNumber()) return value.text();
  throw std::invalid_argument("JSON has no form for an object of class " + value.text());
}

// The items of a list or map, each as `write` gives it.
template <class Write>
std::vector<std::string> items(const Value& value, std::string_view colon, Write write) {
  std::vector<std::string> all;
  if (const ValueList* list = value.list()) {
    for (const Value& item : *list) all.push_back(write(item));
  } else {
    for (const auto& [name, item] : *value.map()) {
      all.push_back(inQuotes(name) + std::string(colon) + write(item));
    }
  }
  return all;
}

std::string oneLine(const Value& value, std::string_view comma, std::string_view colon) {
  if (!value.list() && !value.map()) return scalar(value);
  const auto inner = [&](const Value& item) { return oneLine(item, comma, colon); };
  const std::string all = text::join(items(value, colon, inner), comma);
  return value.list() ? "[" + all + "]" : "{" + all + "}";
}

// What does not fit on its line is broken into one line for each item.
std::string lines(const Value& value, std::size_t indent) {
  const std::string line = oneLine(value, ", ", ": ");
  const bool splits = (value.list() || value.map()) && line.size() > 2;
  if (!splits || (indent > 0 && indent + line.size() <= 90)) return line;
  const auto inner = [&](const Value& item) { return lines(item, indent + 2); };
  const std::string start = "\n" + std::string(indent + 2, ' ');
  const std::string all = text::join(items(value, ": ", inner), "," + start);
  const std::string end = "\n" + std::string(indent, ' ');
  return value.list() ? "[" + start + all + end + "]" : "{" + start + all + end + "}";
}

}  // namespace

Value json::read(std::string_view text, std::string_view file) {
  return Reader(text, file, nullptr).document();
}
Value json::read(std::string_view text, std::string_view file, Lines& lines) {
  return Reader(text, file, &lines).document();
}

std::string json::write(const Value& value) { return oneLine(value, ",", ":"); }
std::string json::writeFile(const Value& value) { return lines(value, 0) + "\n"; }
