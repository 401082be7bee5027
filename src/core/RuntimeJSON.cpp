/*
 * Turns JSON text into Value trees and back. jsonDecode runs a Reader over the text by recursive
 * descent and records the outcome in a shared state, which the error functions report; jsonEncode
 * builds its text in a Writer that takes the extended flag from the same state. Reading is
 * lenient: a broken map, list or string becomes none, and a decode counts as failed only if no
 * value begins the text or a JsonError is thrown.
 */
#include "core/RuntimeJSON.h"

#include <charconv>

#include "engine/store/Json.h"

namespace VqJson {

DESCRIBE(RuntimeJSON) {}

namespace {

// Limits the recursion, and so the stack use, of both classes. The Reader keeps 512 nested
// containers and turns the 513th into none; the Writer refuses a value at depth 513.
constexpr int maxDepth = 512;

struct CodecState {
  bool failed = false;
  std::string start;  // of a text that failed
  bool extended = true;
};
Static<CodecState> state;

// Holds pointers into the caller's text, which must outlive it. token looks ahead, and the other
// methods move at_ past what they read.
class Reader {
 public:
  explicit Reader(std::string_view text) : at_(text.data()), end_(at_ + text.size()) {}

  // False, and nothing consumed, when no value begins here. A broken map, list or text is none.
  bool value(Value& made, int depth = 0) {
    switch (const Token first = token()) {
      case MapStart:
      case ListStart:
        if (depth == maxDepth) return skip(), true;
        return first == MapStart ? map(made, depth + 1) : list(made, depth + 1), true;
      case Quote:
        // Without a closing quote made stays none, yet the result is true because a value did
        // begin here.
        if (std::string text; string(text)) made = std::move(text);
        return true;
      case Number:
        return made = number(), true;
      case True:
      case False:
        made = first == True;
        return consume(), true;
      case Null:
        return consume(), true;
      default:
        return false;
    }
  }

 private:
  enum Token : char {
    None = 0,
    MapStart = '{',
    MapEnd = '}',
    ListStart = '[',
    ListEnd = ']',
    Colon = ':',
    Comma = ',',
    Quote = '"',
    // Stands for a leading minus or any digit, not only for 0.
    Number = '0',
    True = 't',
    False = 'f',
    Null = 'n'
  };

  // The next token, which stays where it is. What follows a word is not looked at.
  Token token() {
    while (at_ < end_ && (*at_ == ' ' || *at_ == '\t' || *at_ == '\n' || *at_ == '\r')) ++at_;
    if (at_ == end_) return None;
    switch (*at_) {
      case MapStart:
      case MapEnd:
      case ListStart:
      case ListEnd:
      case Colon:
      case Comma:
      case Quote:
        return static_cast<Token>(*at_);
      case True:
        return startsWith("true") ? True : None;
      case False:
        return startsWith("false") ? False : None;
      case Null:
        return startsWith("null") ? Null : None;
      default:
        return *at_ == '-' || (*at_ >= '0' && *at_ <= '9') ? Number : None;
    }
  }
  bool startsWith(std::string_view word) const {
    return std::string_view(at_, end_ - at_).starts_with(word);
  }
  Token consume() {
    const Token found = token();
    // None moves nothing, so a caller that meets an unknown character stays in front of it.
    at_ += found == None ? 0 : found == False ? 5 : found == True || found == Null ? 4 : 1;
    return found;
  }

  // Commas may be missing or repeated.
  void map(Value& made, int depth) {
    const auto map = std::make_shared<ValueMap>();
    consume();
    std::string name;
    for (;;) {
      const Token next = token();
      if (next == None) return;
      if (next == Comma || next == MapEnd) {
        consume();
        if (next == Comma) continue;
        // made is set only at the closing brace, so a map that breaks off leaves it none.
        made = map;
        return;
      }
      Value member;
      // token has found a character, which string needs for its first step. When a name occurs
      // twice, the later member replaces the earlier.
      if (!string(name) || consume() != Colon || !value(member, depth)) return;
      (*map)[name] = std::move(member);
    }
  }

  void list(Value& made, int depth) {
    const auto list = std::make_shared<ValueList>();
    consume();
    for (;;) {
      const Token next = token();
      if (next == None) return;
      if (next == Comma || next == ListEnd) {
        consume();
        if (next == Comma) continue;
        made = list;
        return;
      }
      // The reference to the new item stays valid, as nested reads grow only their own lists.
      if (!value(list->emplace_back(), depth)) return;
    }
  }

  // Passes over a map or list that lies too deep.
  void skip() {
    std::string ignored;
    for (int open = 0; token(), at_ < end_;) {
      // Strings are read as a whole, so that brackets inside them are not counted.
      if (*at_ == Quote) {
        string(ignored);
        continue;
      }
      // Both kinds of bracket share one count: in [[1]] it goes 1, 2, 1, 0, and the 0 ends the
      // loop.
      open += *at_ == MapStart || *at_ == ListStart;
      open -= *at_ == MapEnd || *at_ == ListEnd;
      ++at_;
      if (open == 0) return;
    }
  }

  // Whatever stands first counts as the opening quote. False when the text ends inside.
  bool string(std::string& text) {
    text.clear();
    token();
    ++at_;
    while (at_ < end_) {
      const char* const start = at_;
      while (at_ < end_ && *at_ != '"' && *at_ != '\\') ++at_;
      text.append(start, at_);
      if (at_ == end_) break;
      if (*at_++ == '"') return true;
      if (at_ == end_ || !escape(text)) break;
    }
    return false;
  }

  bool escape(std::string& text) {
    // The two strings run in parallel: the letter at one place stands for the character at the
    // same place. A letter that is neither here nor u is dropped with its backslash.
    static constexpr std::string_view letters = "\"\\/bfnrt", meanings = "\"\\/\b\f\n\r\t";
    const char letter = *at_++;
    if (const std::size_t place = letters.find(letter); place != letters.npos) {
      text += meanings[place];
    } else if (letter == 'u') {
      char32_t character = 0;
      if (!unit(character)) return false;
      // Two halves make one character.
      if (character >= 0xD800 && character < 0xDC00 && startsWith("\\u")) {
        const char* const second = at_;
        char32_t low = 0;
        at_ += 2;
        if (!unit(low)) return false;
        if (low >= 0xDC00 && low < 0xE000) {
          // Each half carries ten bits: D83D and DE00 give 0x10000 + (0x3D << 10) + 0x200 =
          // 0x1F600.
          character = 0x10000 + ((character - 0xD800) << 10) + (low - 0xDC00);
        } else {
          // The second escape is no low half, so it is left to be read again on its own.
          at_ = second;
        }
      }
      // A half without its partner is no character and becomes the replacement character U+FFFD.
      if (character >= 0xD800 && character < 0xE000) character = 0xFFFD;
      text += text::fromCharacters({&character, 1});
    }
    return true;
  }

  // The four digits after \u. False when fewer characters are left.
  bool unit(char32_t& unit) {
    // Four UTF-8 characters take at most 16 bytes, so no more of the text has to be counted.
    const std::string_view left(at_, std::min<std::size_t>(end_ - at_, 16));
    if (text::length(left) < 4) return false;
    std::uint32_t read = 0;
    const auto [end, error] = std::from_chars(at_, at_ + 4, read, 16);
    // from_chars may stop early, as at the g in 12g4, so the end is checked as well as the error.
    if (error != std::errc() || end != at_ + 4) {
      throw JsonError("\\u stands before what is no character code: " + std::string(left));
    }
    unit = read;
    at_ += 4;
    return true;
  }

  double number() {
    const char* const start = at_;
    while (at_ < end_ && isOfNumber(*at_)) ++at_;
    double read = 0;
    const auto [end, error] = std::from_chars(start, at_, read);
    // The whole run must be used up: 1-2 stops at the minus and ends in the throw.
    if (end == at_ && error == std::errc()) return read;
    // Too small for a double is 0, too large is no number.
    long double wide = 0;
    // Where long double has the wider range, 1e-400 can be read and gives 0, while 1e400 is not
    // below 1 and throws.
    if (end == at_ && std::from_chars(start, at_, wide).ec == std::errc() && std::fabs(wide) < 1)
      return 0;
    throw JsonError("this is no number: " + std::string(start, std::min(at_, start + 40)));
  }
  static bool isOfNumber(char c) {
    return (c >= '0' && c <= '9') || c == '+' || c == '-' || c == '.' || c == 'e' || c == 'E';
  }

  const char* at_;
  const char* end_;
};

// Appends to one string and takes back by truncation what cannot be written. take moves that
// string out, so it belongs at the end.
class Writer {
 public:
  explicit Writer(bool extended) : extended_(extended) { out_.reserve(2000); }

  // False when the value, or in plain writing any value in it, has no JSON form. What was written
  // of it must then be taken back.
  bool value(const Value& value, int depth = 0) {
    if (depth > maxDepth) return false;
    if (value.isNone()) {
      out_ += "null";
    } else if (const std::string* text = value.get<std::string>()) {
      string(*text);
    } else if (const ValueMap* map = value.map()) {
      return container('{', '}', *map, [&](const auto& member) {
        string(member.first);
        out_ += ':';
        return this->value(member.second, depth + 1);
      });
    } else if (const ValueList* list = value.list()) {
      return container('[', ']', *list,
                       [&](const Value& item) { return this->value(item, depth + 1); });
    } else if (const bool* truth = value.get<bool>()) {
      out_ += *truth ? "true" : "false";
    } else if (value.isNumber()) {
      number(value.as<double>());
    } else if (const auto* bytes = value.get<Value::Bytes>(); bytes && *bytes) {
      // Bytes are written as a list of numbers; a null Bytes pointer has no JSON form.
      return container('[', ']', **bytes, [&](int byte) { return number(byte), true; });
    } else {
      return false;
    }
    return true;
  }
  std::string take() { return std::move(out_); }

 private:
  template <class Items, class Write>
  bool container(char start, char end, const Items& items, const Write& write) {
    out_ += start;
    bool first = true;
    for (const auto& item : items) {
      // Measured before the comma, so that a dropped item takes its separator, and in a map its
      // name, along. In extended writing a list of 1, an unwritable item and 2 gives [1, 2].
      const std::size_t before = out_.size();
      if (!first) out_ += ", ";
      if (write(item)) {
        first = false;
      } else if (extended_) {
        out_.resize(before);
      } else {
        return false;
      }
    }
    out_ += end;
    return true;
  }

  // Characters beyond plain ASCII are written as their UTF-16 units.
  void string(std::string_view text) {
    out_ += '"';
    while (!text.empty()) {
      const std::size_t plain = std::ranges::find_if_not(text, isPlain) - text.begin();
      out_ += text.substr(0, plain);
      text.remove_prefix(plain);
      // No byte of a multi-byte character is plain, so this run ends between characters and never
      // inside one.
      const std::size_t special = std::ranges::find_if(text, isPlain) - text.begin();
      for (const char32_t c : text::characters(text.substr(0, special))) escape(c);
      text.remove_prefix(special);
    }
    out_ += '"';
  }
  static bool isPlain(char c) { return c >= ' ' && c < 127 && c != '"' && c != '\\'; }

  void escape(char32_t c) {
    static constexpr std::string_view special = "\"\\\b\t\n\f\r", letters = "\"\\btnfr";
    // The test against 128 comes before the cast, which could cut U+010A down to a line feed and
    // write \n for it.
    if (const std::size_t place = c < 128 ? special.find(static_cast<char>(c)) : special.npos;
        place != special.npos) {
      out_ += {'\\', letters[place]};
    } else if (c < 0x10000) {
      unit(c);
    } else {
      // The reverse of the reading side: 0x1F600 leaves 0xF600, whose upper bits give D83D and
      // whose lower ten give DE00.
      unit(0xD800 + ((c - 0x10000) >> 10));
      unit(0xDC00 + ((c - 0x10000) & 0x3FF));
    }
  }
  void unit(char32_t unit) {
    static constexpr char digits[] = "0123456789abcdef";
    out_ += {'\\',
             'u',
             digits[unit >> 12],
             digits[unit >> 8 & 15],
             digits[unit >> 4 & 15],
             digits[unit & 15]};
  }

  void number(double value) { out_ += text::number(value); }

  bool extended_;
  std::string out_;
};

}  // namespace

JsonValue RuntimeJSON::jsonDecode(const std::string& text) {
  // Set before reading, so that the failure stands if the Reader throws.
  state->failed = true;
  // 64 bytes have room for 16 UTF-8 characters of four bytes, so a long text is not copied whole.
  state->start = text::cut(text.substr(0, 64), 0, 16);
  Value made;
  // What follows the first value is not read: "1 x" gives 1 and counts as a success.
  state->failed = !Reader(text).value(made);
  return made;
}

std::string RuntimeJSON::jsonEncode(const JsonValue& value) {
  Writer writer(state->extended);
  // An empty result means the value could not be written; an empty string value gives two quotes
  // instead.
  return writer.value(value) ? writer.take() : "";
}

bool RuntimeJSON::lastDecodeSuccessful() { return !state->failed; }

// A text fails at its start or not at all.
int RuntimeJSON::getLastErrorIndex() { return state->failed ? 0 : -1; }

std::string RuntimeJSON::getLastErrorSnippet() { return state->failed ? state->start : ""; }

bool RuntimeJSON::sUseJsonEx() { return state->extended; }

// Affects later calls of jsonEncode only; decoding does not look at the flag.
void RuntimeJSON::sUseJsonEx(bool on) { state->extended = on; }

}  // namespace VqJson
