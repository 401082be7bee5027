#include "core/json/RuntimeJSON.h"

#include "core/json/JsonScanner.h"
#include "engine/store/Json.h"

namespace VqJson {

DESCRIBE(RuntimeJSON) {}

namespace {

constexpr int maxTextDepth = 512;

struct CodecState {
  bool failed = false;
  std::string start;  // of the last text
  bool extended = true;
};
Static<CodecState> state;

class Reader : JsonScanner {
 public:
  explicit Reader(const std::string& text) : JsonScanner(text) {}

  // False, and nothing consumed, when no value begins here. A broken map, list or text is none.
  // Maps that stand side by side mostly have the same names: `before` is the former one.
  bool value(Value& made, int depth = 0, const ValueMap* before = nullptr) {
    switch (const Token first = token()) {
      case MapStart:
      case ListStart:
        if (depth == maxTextDepth) return skip(), true;
        return first == MapStart ? map(made, depth + 1, before) : list(made, depth + 1), true;
      case Quote:
        return text(made), true;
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
  void map(Value& made, int depth, const ValueMap* before) {
    const auto map = std::make_shared<ValueMap>();
    if (before) map->reserveLike(*before);
    Value::Map inner;  // held, since a member can be replaced by a later one of its name
    for (++at_; next() != MapEnd;) {
      Value* const member = token() == None ? nullptr : name(*map);
      if (!member || consume() != Colon || !value(*member, depth, inner.get())) return;
      if (const auto* found = member->get<Value::Map>()) inner = *found;
    }
    ++at_;
    made = map;
  }
  // Reads a name and gives the member for it; none for a broken one.
  Value* name(ValueMap& map) {
    if (const std::string* expected = map.expected();
        expected && plainNames_ && isNext(*expected)) {
      at_ += expected->size() + 2;
      return &map.append(*expected);
    }
    std::string name;
    if (!string(name)) return nullptr;
    if (name.find('\\') != name.npos) plainNames_ = false;
    Value& member = map[name];
    member = Value();
    return &member;
  }

  void list(Value& made, int depth) {
    const auto list = std::make_shared<ValueList>();
    const ValueMap* before = nullptr;
    for (++at_; next() != ListEnd;) {
      if (list->empty()) list->reserve(lastSize_);
      if (!value(list->emplace_back(), depth, before)) return;
      if (const auto* found = list->back().get<Value::Map>()) before = found->get();
    }
    ++at_;
    lastSize_ = std::min<std::size_t>(list->size(), 8);
    made = list;
  }

  void text(Value& made) {
    const char* const start = at_ + 1;
    const char* const end = plainEnd(start);
    if (*end == '"') {
      at_ = end + 1;
      made = std::string(start, end);
    } else if (std::string text; string(text)) {
      made = std::move(text);
    }
  }

  std::size_t lastSize_ = 1;  // of the last list, up to 8: the next one is mostly alike
  bool plainNames_ = true;    // none holds a backslash, so they stand in the text as they are
};

// Characters that are written as they are.
constexpr std::array<bool, 256> plain = [] {
  std::array<bool, 256> all{};
  for (int c = ' '; c < 127; ++c) all[c] = c != '"' && c != '\\';
  return all;
}();

class Writer {
 public:
  explicit Writer(bool extended) : extended_(extended) {}

  // False when the value, or in plain writing any value in it, has no JSON form. What was written
  // of it must then be taken back.
  bool value(const Value& value, int depth = 0) {
    if (const double* real = value.get<double>()) {
      number(*real);
    } else if (const std::string* text = value.get<std::string>()) {
      string(*text);
    } else if (value.isNone()) {
      put("null");
    } else if (const bool* truth = value.get<bool>()) {
      put(*truth ? "true" : "false");
    } else if (value.isNumber()) {
      number(value.as<double>());
    } else if (depth == maxTextDepth) {
      return false;
    } else if (const ValueMap* map = value.map()) {
      return container("{}", *map, [&](const auto& member) {
        string(member.first);
        put(':');
        return this->value(member.second, depth + 1);
      });
    } else if (const ValueList* list = value.list()) {
      return container("[]", *list,
                       [&](const Value& item) { return this->value(item, depth + 1); });
    } else if (const auto* bytes = value.get<Value::Bytes>(); bytes && *bytes) {
      return container("[]", **bytes, [&](int byte) { return this->value(byte); });
    } else {
      return false;
    }
    return true;
  }
  std::string take() {
    flush();
    return std::move(out_);
  }

 private:
  // Most pieces are short, so they are gathered first.
  void put(std::string_view text) {
    if (gathered_ + text.size() > sizeof(pieces_)) flush();
    if (text.size() > sizeof(pieces_)) {
      out_ += text;
    } else {
      std::memcpy(pieces_ + gathered_, text.data(), text.size());
      gathered_ += text.size();
    }
  }
  void put(char c) {
    if (gathered_ == sizeof(pieces_)) flush();
    pieces_[gathered_++] = c;
  }
  // The text doubles its memory when it is full. Reserving far more at once makes the system hand
  // out new pages for each long text, which on some machines takes longer than the writing.
  void flush() {
    out_.append(pieces_, gathered_);
    gathered_ = 0;
  }
  std::size_t length() const { return out_.size() + gathered_; }
  void cut(std::size_t length) {
    flush();
    out_.resize(length);
  }

  template <class Items, class Write>
  bool container(std::string_view brackets, const Items& items, const Write& write) {
    put(brackets[0]);
    bool first = true;
    for (const auto& item : items) {
      const std::size_t before = length();
      if (!first) put(", ");
      if (write(item)) {
        first = false;
      } else if (extended_) {
        cut(before);
      } else {
        return false;
      }
    }
    put(brackets[1]);
    return true;
  }

  void number(double value) {
    if (gathered_ + 32 > sizeof(pieces_)) flush();
    gathered_ = text::number(value, pieces_ + gathered_) - pieces_;
  }
  void string(std::string_view text) {
    if (gathered_ + text.size() + 2 > sizeof(pieces_)) flush();
    if (text.size() + 2 > sizeof(pieces_)) return escaped(text);
    char* end = pieces_ + gathered_;
    *end++ = '"';
    const char* at = text.data();
    for (std::size_t left = text.size(); left >= 8; left -= 8, at += 8, end += 8) {
      std::uint64_t eight;
      std::memcpy(&eight, at, 8);
      if (!arePlain(eight)) return escaped(text);
      std::memcpy(end, &eight, 8);
    }
    for (; at < text.data() + text.size(); ++at) {
      if (!isPlain(*at)) return escaped(text);
      *end++ = *at;
    }
    *end++ = '"';
    gathered_ = end - pieces_;
  }
  // Eight characters at once. A byte that is 0 borrows from its highest bit when 1 is taken away.
  static bool arePlain(std::uint64_t eight) {
    constexpr std::uint64_t ones = 0x0101010101010101, high = ones << 7;
    const auto has = [&](std::uint64_t c) { return ((eight ^ (ones * c)) - ones) & ~eight; };
    const std::uint64_t special = eight | (eight - ones * ' ') | has('"') | has('\\') | has(127);
    return (special & high) == 0;
  }
  void escaped(std::string_view text) {
    put('"');
    while (!text.empty()) {
      const std::size_t start = std::ranges::find_if_not(text, isPlain) - text.begin();
      put(text.substr(0, start));
      text.remove_prefix(start);
      const std::size_t special = std::ranges::find_if(text, isPlain) - text.begin();
      for (const char32_t c : text::characters(text.substr(0, special))) escape(c);
      text.remove_prefix(special);
    }
    put('"');
  }
  static bool isPlain(char c) { return plain[static_cast<unsigned char>(c)]; }

  // Characters beyond plain ASCII are written as their UTF-16 units.
  void escape(char32_t c) {
    static constexpr std::string_view special = "\"\\\b\t\n\f\r", letters = "\"\\btnfr";
    const std::size_t place = c < 128 ? special.find(static_cast<char>(c)) : special.npos;
    if (place != special.npos) {
      put('\\');
      put(letters[place]);
    } else if (c < 0x10000) {
      unit(c);
    } else {
      unit(0xD800 + ((c - 0x10000) >> 10));
      unit(0xDC00 + ((c - 0x10000) & 0x3FF));
    }
  }
  void unit(char32_t unit) {
    static constexpr char digits[] = "0123456789abcdef";
    const char code[] = {'\\',
                         'u',
                         digits[unit >> 12],
                         digits[unit >> 8 & 15],
                         digits[unit >> 4 & 15],
                         digits[unit & 15]};
    put({code, sizeof(code)});
  }

  bool extended_;
  std::string out_;
  char pieces_[4096];
  std::size_t gathered_ = 0;
};

}  // namespace

JsonValue RuntimeJSON::jsonDecode(const std::string& text) {
  state->failed = true;
  state->start = text.substr(0, 64);
  Value made;
  try {
    state->failed = !Reader(text).value(made);
  } catch (const JsonError& error) {
    Log::warning("a text that is no JSON: {}", error.what());
    return {};
  }
  return made;
}

std::string RuntimeJSON::jsonEncode(const JsonValue& value) {
  Writer writer(state->extended);
  return writer.value(value) ? writer.take() : "";
}

bool RuntimeJSON::lastDecodeSuccessful() { return !state->failed; }

// A text fails at its start or not at all.
int RuntimeJSON::getLastErrorIndex() { return state->failed ? 0 : -1; }

std::string RuntimeJSON::getLastErrorSnippet() {
  return state->failed ? text::cut(state->start, 0, 16) : "";
}

bool RuntimeJSON::sUseJsonEx() { return state->extended; }

void RuntimeJSON::sUseJsonEx(bool on) { state->extended = on; }

}  // namespace VqJson
