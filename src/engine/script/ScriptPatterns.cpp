/*
 * Matches Lua patterns by backtracking and builds find, match, gmatch and gsub on it. A call makes
 * its own Search, whose matchAt() tries one starting place; Search::find() walks the places, while
 * nextMatch() and gsub() walk them themselves to deal with empty matches. matchItems() takes plain
 * items in a loop and goes through matchRest() where a choice or a capture may have to be undone.
 * Places count from 0, and an end lies one behind the last character. The captures stay in the
 * Search, so they must be pushed before the next matchAt().
 */
#include "engine/script/ScriptPatterns.h"

#include "engine/script/ScriptState.h"

namespace {

using Place = std::size_t;
// Stands for "no match". It cannot be 0, since an empty match at the beginning ends there.
constexpr Place none = std::string_view::npos;
constexpr int mostCaptures = 32;
// Each waiting choice takes a piece of the native stack, which this bound protects. Plain
// characters need no level of their own, however many there are.
constexpr int deepest = 200;  // of choices that wait for the rest of a match

// Letters and signs as in ASCII, whatever the machine's language.
bool isOfClass(char letter, unsigned char c) {
  const auto within = [c](char from, char to) { return c >= from && c <= to; };
  const bool lower = within('a', 'z'), upper = within('A', 'Z'), digit = within('0', '9');
  const bool printed = within('!', '~');
  const auto is = [&](bool member) { return member == (letter >= 'a'); };  // capitals: all others
  // The bit 0x20 turns a capital into its small letter, so "%d" and "%D" share a case and is()
  // tells them apart.
  switch (letter | 0x20) {
    case 'a':
      return is(lower || upper);
    case 'c':
      return is(c < ' ' || c == 0x7F);
    case 'd':
      return is(digit);
    case 'g':
      return is(printed);
    case 'l':
      return is(lower);
    case 'p':
      return is(printed && !lower && !upper && !digit);
    case 's':
      return is(c == ' ' || within('\t', '\r'));
    case 'u':
      return is(upper);
    case 'w':
      return is(lower || upper || digit);
    case 'x':
      return is(digit || within('a', 'f') || within('A', 'F'));
    case 'z':
      return is(c == '\0');  // from the language's earlier versions
    default:
      // A sign that names no class stands for itself: "%." is a full stop.
      return letter == static_cast<char>(c);
  }
}

// One call's search of a pattern in a text.
class Search {
 public:
  Search(lua_State* lua, const char* function, std::string_view text, std::string_view pattern)
      : lua_(lua),
        state_(ScriptState::of(lua)),
        function_(function),
        text_(text),
        pattern_(pattern) {}

  // The end of the match that begins at this place.
  Place matchAt(Place place) {
    // Captures left from the last match would shift the numbers of the new ones.
    captures_ = 0;
    depth_ = 0;
    return matchRest(0, place);
  }

  // The first match from there on.
  bool find(Place from, bool anchored, Place& begin, Place& end) {
    // The text's size is a place too, since an empty match fits there: "x*" is found even in "". A
    // start beyond it finds nothing.
    for (begin = from; begin <= text_.size(); ++begin) {
      if ((end = matchAt(begin)) != none) return true;
      if (anchored) break;
    }
    return false;
  }

  // Of the last match; without any, the whole match is the first one.
  void pushCapture(int number, Place begin, Place end) const {
    if (number == 0 && captures_ == 0) {
      lua_pushlstring(lua_, text_.data() + begin, end - begin);
    } else if (number >= captures_) {
      luaL_error(lua_, "invalid capture index %%%d", number + 1);
    } else if (const Capture& capture = capture_[number]; capture.state == Capture::Position) {
      // Scripts count from 1: "()ll()" in "hello" gives 3 and 5.
      lua_pushinteger(lua_, static_cast<lua_Integer>(capture.begin) + 1);
    } else if (capture.state == Capture::Open) {
      luaL_error(lua_, "unfinished capture");
    } else {
      lua_pushlstring(lua_, text_.data() + capture.begin, capture.end - capture.begin);
    }
  }

  int pushCaptures(Place begin, Place end, bool wholeIfNone = true) const {
    const int count = captures_ == 0 && wholeIfNone ? 1 : captures_;
    // Lua promises a C function 20 free slots, and there may be 32 captures.
    luaL_checkstack(lua_, count, "too many captures");
    for (int i = 0; i < count; ++i) pushCapture(i, begin, end);
    return count;
  }

  void step(std::size_t count = 1) const {
    // Matching runs no instructions of the machine, so its count hook does not see this work; it
    // is charged here by hand.
    if (!state_.spend(static_cast<std::int64_t>(count)))
      luaL_error(lua_, "string.%s: the pattern takes too many steps", function_);
  }

 private:
  struct Capture {
    enum { Open, Closed, Position } state = Open;
    Place begin = 0, end = 0;
  };

  // Where the pattern from an item on, matched from a place of the text on, ends in the text.
  Place matchRest(Place item, Place place) {
    if (++depth_ > deepest) luaL_error(lua_, "pattern too complex");
    const Place end = matchItems(item, place);
    // An error leaves the whole search, so only a normal return has to lower the depth.
    --depth_;
    return end;
  }

  Place matchItems(Place item, Place place) {
    while (item < pattern_.size()) {
      step();
      const char next = item + 1 < pattern_.size() ? pattern_[item + 1] : '\0';
      if (pattern_[item] == '(') return openCapture(item, place);
      if (pattern_[item] == ')') return closeCapture(item, place);
      // Anywhere but at the pattern's end "$" is a plain character.
      if (pattern_[item] == '$' && item + 1 == pattern_.size())
        return place == text_.size() ? place : none;
      // These come before itemEnd(), which would take "%b" or "%1" for a class of two characters.
      if (pattern_[item] == '%' && (next == 'b' || next == 'f' || isOfClass('d', next))) {
        place = next == 'b'   ? matchBalanced(item, place)
                : next == 'f' ? matchFrontier(item, place)
                              : matchCaptured(next, place);
        if (place == none) return none;
        // "%bxy" is four characters long, "%f" reaches to the end of its set and "%1" is two.
        item = next == 'b' ? item + 4 : next == 'f' ? itemEnd(item + 2) : item + 2;
        continue;
      }
      const Place end = itemEnd(item);
      const char repeats = end < pattern_.size() ? pattern_[end] : '\0';
      if (repeats == '*' || repeats == '+') return matchLongest(item, end, place);
      if (repeats == '-') return matchShortest(item, end, place);
      const bool fits = isOne(item, end, place);
      if (repeats == '?') {
        // First with the character, then without: for "ab?b" on "ab" the "b?" takes the b, the
        // rest fails at 2, and the loop goes on at 1, where the last item fits.
        if (const Place found = fits ? matchRest(end + 1, place + 1) : none; found != none)
          return found;
        item = end + 1;
      } else {
        if (!fits) return none;
        item = end;
        ++place;
      }
    }
    return place;
  }

  Place openCapture(Place item, Place place) {
    const bool position = pattern_.substr(item, 2) == "()";
    if (captures_ == mostCaptures) luaL_error(lua_, "too many captures");
    // The capture gets its number before the rest is matched, so numbers follow the opening
    // brackets.
    capture_[captures_++] = {position ? Capture::Position : Capture::Open, place, place};
    const Place end = matchRest(item + (position ? 2 : 1), place);
    // The number is given back, or another choice further out would count its captures from too
    // high.
    if (end == none) --captures_;
    return end;
  }

  Place closeCapture(Place item, Place place) {
    // The innermost open capture is closed: in "((a)b)" the first ")" ends capture 2 and the
    // second one capture 1.
    int last = captures_ - 1;
    while (last >= 0 && capture_[last].state != Capture::Open) --last;
    if (last < 0) luaL_error(lua_, "invalid pattern capture");
    capture_[last].state = Capture::Closed;
    capture_[last].end = place;
    const Place end = matchRest(item + 1, place);
    // Another choice may end it elsewhere: "(a*)ab" on "aaab" closes at 3, fails, opens again and
    // closes at 2, which leaves "aa".
    if (end == none) capture_[last].state = Capture::Open;
    return end;
  }

  // As many as there are, then fewer until the rest fits as well.
  Place matchLongest(Place item, Place end, Place place) {
    // When "+" finds not even one character, last stays below this and the loop does not run.
    const Place least = place + (pattern_[end] == '+' ? 1 : 0);
    Place last = place;
    while (isOne(item, end, last)) ++last;
    for (; last >= least; --last) {
      if (const Place found = matchRest(end + 1, last); found != none) return found;
      // Places are unsigned: one below 0 would wrap to the largest number and the loop would go
      // on.
      if (last == 0) break;
    }
    return none;
  }

  Place matchShortest(Place item, Place end, Place place) {
    // The rest is tried before one more character is taken: "<.->" on "<a><b>" ends at 3, behind
    // the first ">". At the text's end isOne() fails, which ends the loop.
    for (;; ++place) {
      if (const Place found = matchRest(end + 1, place); found != none) return found;
      if (!isOne(item, end, place)) return none;
    }
  }

  // "%b()": from one sign to the other that closes it.
  Place matchBalanced(Place item, Place place) const {
    if (item + 3 >= pattern_.size())
      luaL_error(lua_, "malformed pattern (missing arguments to '%%b')");
    const char opens = pattern_[item + 2], closes = pattern_[item + 3];
    if (place >= text_.size() || text_[place] != opens) return none;
    // On "(a(b)c)d" open goes 1, 2, 1, 0 and the result is 7. The closing sign is asked for first,
    // so that with two equal signs, as in "%b||", the second one closes.
    for (int open = 1; ++place < text_.size();) {
      step();
      if (text_[place] == closes) {
        if (--open == 0) return place + 1;
      } else if (text_[place] == opens) {
        ++open;
      }
    }
    return none;
  }

  // "%f[set]": between a character outside of the set and one inside; the text's ends read as '\0'.
  Place matchFrontier(Place item, Place place) const {
    const Place set = item + 2;
    if (set >= pattern_.size() || pattern_[set] != '[')
      luaL_error(lua_, "missing '[' after '%%f' in pattern");
    const Place end = itemEnd(set);
    const char before = place > 0 ? text_[place - 1] : '\0';
    const char after = place < text_.size() ? text_[place] : '\0';
    // No character is taken, so the place itself is the end: "%f[%a]" fits " ab" at 1, between the
    // space and the a.
    return !isInSet(set, end, before) && isInSet(set, end, after) ? place : none;
  }

  // "%1": the same as a capture before.
  Place matchCaptured(char digit, Place place) const {
    const int number = digit - '1';
    // "%0" gives -1 and is refused here, as is a capture that is still open and has no end yet.
    if (number < 0 || number >= captures_ || capture_[number].state == Capture::Open)
      luaL_error(lua_, "invalid capture index %%%d", number + 1);
    const Capture& capture = capture_[number];
    const std::string_view same = text_.substr(capture.begin, capture.end - capture.begin);
    // The comparison is paid by its length, as a long capture may be compared again and again.
    step(same.size());
    return text_.substr(place).starts_with(same) ? place + same.size() : none;
  }

  // Behind a single character, a class or a set.
  Place itemEnd(Place item) const {
    const char first = pattern_[item++];
    if (first == '%' && item == pattern_.size())
      luaL_error(lua_, "malformed pattern (ends with '%%')");
    if (first == '%') return item + 1;
    if (first != '[') return item;
    if (item < pattern_.size() && pattern_[item] == '^') ++item;
    // A bracket that comes first is one of the set.
    for (const Place start = item; item < pattern_.size(); ++item) {
      step();
      if (pattern_[item] == ']' && item > start) return item + 1;
      // The character behind "%" is passed over, so "[%]]" ends at its second closing bracket.
      if (pattern_[item] == '%') ++item;
    }
    luaL_error(lua_, "malformed pattern (missing ']')");
    return none;
  }

  bool isOne(Place item, Place end, Place place) const {
    step();
    if (place >= text_.size()) return false;
    const char c = text_[place];
    switch (pattern_[item]) {
      case '.':
        return true;
      case '%':
        // The item has been through itemEnd(), which refuses a "%" at the pattern's end, so there
        // is a character behind this one.
        return isOfClass(pattern_[item + 1], c);
      case '[':
        return isInSet(item, end, c);
      default:
        return pattern_[item] == c;
    }
  }

  bool isInSet(Place item, Place end, unsigned char c) const {
    // Drops the brackets: "[a-c]" with item 0 and end 5 leaves "a-c".
    std::string_view set = pattern_.substr(item + 1, end - item - 2);
    const bool others = set.starts_with('^');
    if (others) set.remove_prefix(1);
    while (!set.empty()) {
      step();
      // A "-" makes a range only between two characters: "[a-]" holds a and "-". A class comes
      // before a range, so "[%a-z]" holds the letters, "-" and z.
      const bool letter = set[0] == '%' && set.size() > 1, range = set.size() > 2 && set[1] == '-';
      const auto low = static_cast<unsigned char>(set[0]);
      const auto high = static_cast<unsigned char>(range ? set[2] : set[0]);
      if (letter ? isOfClass(set[1], c) : low <= c && c <= high) return !others;
      set.remove_prefix(letter ? 2 : range ? 3 : 1);
    }
    return others;
  }

  lua_State* const lua_;
  ScriptState& state_;
  const char* const function_;
  const std::string_view text_, pattern_;
  std::array<Capture, mostCaptures> capture_;
  int captures_ = 0;
  int depth_ = 0;
};

std::string_view viewAt(lua_State* lua, int index) {
  std::size_t size = 0;
  // A number is turned into a string in its own stack slot. The view holds only as long as that
  // string stays on the stack or in the upvalue.
  const char* const text = luaL_checklstring(lua, index, &size);
  return {text, size};
}

// The place that an optional argument names, counted from 1, or from the end when it is negative.
Place startAt(lua_State* lua, int index, std::size_t size) {
  const lua_Integer start = luaL_optinteger(lua, index, 1);
  if (start > 0) return static_cast<Place>(start) - 1;
  const auto fromEnd = static_cast<Place>(-(start + 1)) + 1;  // the least number has no opposite
  // In a text of 5 characters -2 gives 3, the fourth one; -9 reaches before the text and gives 0.
  return start == 0 || fromEnd > size ? 0 : size - fromEnd;
}

bool takeAnchor(std::string_view& pattern) {
  const bool anchored = pattern.starts_with('^');
  if (anchored) pattern.remove_prefix(1);
  return anchored;
}

int pushPlaces(lua_State* lua, Place begin, Place end) {
  lua_pushinteger(lua, static_cast<lua_Integer>(begin) + 1);
  // The end needs no 1 added, because one behind the last, counted from 0, is the last counted
  // from 1: "ll" in "hello" lies from 2 to 4 here and is pushed as 3 and 4.
  lua_pushinteger(lua, static_cast<lua_Integer>(end));
  return 2;
}

int search(lua_State* lua, const char* function, bool places) {
  const std::string_view text = viewAt(lua, 1);
  std::string_view pattern = viewAt(lua, 2);
  const Place start = startAt(lua, 3, text.size());
  const bool anchored = takeAnchor(pattern);
  Search search(lua, function, text, pattern);
  Place begin = 0, end = 0;
  if (!search.find(start, anchored, begin, end)) return luaL_pushfail(lua), 1;
  // With places only real captures follow; without them the whole match stands in when there are
  // none.
  const int pushed = places ? pushPlaces(lua, begin, end) : 0;
  return pushed + search.pushCaptures(begin, end, !places);
}

int find(lua_State* lua) {
  const std::string_view text = viewAt(lua, 1), pattern = viewAt(lua, 2);
  const Place start = startAt(lua, 3, text.size());
  const bool plain = lua_toboolean(lua, 4) || pattern.find_first_of("^$*+?.([%-") == none;
  if (!plain) return search(lua, "find", true);
  if (start > text.size()) return luaL_pushfail(lua), 1;
  const std::string_view rest = text.substr(start);
  // This Search only charges the work, before it is done, because nothing interrupts memmem. One
  // step pays for 16 bytes, so 1600 bytes cost 100.
  Search(lua, "find", text, pattern).step(rest.size() / 16);
  // In time that grows with the text alone, which the standard library does not promise.
  const void* const found = memmem(rest.data(), rest.size(), pattern.data(), pattern.size());
  if (!found) return luaL_pushfail(lua), 1;
  const auto begin = static_cast<Place>(static_cast<const char*>(found) - text.data());
  return pushPlaces(lua, begin, begin + pattern.size());
}

int match(lua_State* lua) { return search(lua, "match", false); }

// A match may be empty, but not right behind the one before.
int nextMatch(lua_State* lua) {
  const std::string_view text = viewAt(lua, lua_upvalueindex(1));
  const auto from = static_cast<Place>(lua_tointeger(lua, lua_upvalueindex(3)));
  const auto lastEnd = static_cast<Place>(lua_tointeger(lua, lua_upvalueindex(4)));
  Search search(lua, "gmatch", text, viewAt(lua, lua_upvalueindex(2)));
  for (Place begin = from; begin <= text.size(); ++begin) {
    const Place end = search.matchAt(begin);
    // "a*" on "baac" gives "", "aa" and "": the empty match at 3 is left out because "aa" ended
    // there, and the last one is at 4.
    if (end == none || end == lastEnd) continue;
    // The end is both where the next search begins and the end that its match must not have.
    for (const int kept : {3, 4}) {
      lua_pushinteger(lua, static_cast<lua_Integer>(end));
      lua_replace(lua, lua_upvalueindex(kept));
    }
    return search.pushCaptures(begin, end);
  }
  return 0;
}

int gmatch(lua_State* lua) {
  const std::string_view text = viewAt(lua, 1);
  // Called for its check: a wrong pattern argument fails here and not later in the script's loop.
  viewAt(lua, 2);
  const Place start = std::min(startAt(lua, 3, text.size()), text.size() + 1);
  lua_settop(lua, 2);
  lua_pushinteger(lua, static_cast<lua_Integer>(start));
  // As a Place this is the largest number, which no match ends at, so the first match may be
  // empty.
  lua_pushinteger(lua, -1);
  lua_pushcclosure(lua, nextMatch, 4);
  return 1;
}

// "%1" and "%0" in the replacement are captures and the whole match.
void addFilled(lua_State* lua, luaL_Buffer& result, const Search& search, std::string_view text,
               Place begin, Place end) {
  const std::string_view replacement = viewAt(lua, 3);
  for (Place i = 0; i < replacement.size(); ++i) {
    if (replacement[i] != '%') {
      luaL_addchar(&result, replacement[i]);
      continue;
    }
    const char what = ++i < replacement.size() ? replacement[i] : '\0';
    if (what == '%') {
      luaL_addchar(&result, '%');
    } else if (what == '0') {
      luaL_addlstring(&result, text.data() + begin, end - begin);
    } else if (isOfClass('d', what)) {
      // "%0" is dealt with above, so the number passed is 0 to 8.
      search.pushCapture(what - '1', begin, end);
      luaL_tolstring(lua, -1, nullptr);
      // luaL_addvalue() takes the top value only, so the capture under its text has to go.
      lua_remove(lua, -2);
      luaL_addvalue(&result);
    } else {
      luaL_error(lua, "invalid use of '%%' in replacement string");
    }
  }
}

// What a table or function gives for the match; without anything the match stays as it is.
void addAnswer(lua_State* lua, luaL_Buffer& result, const Search& search, std::string_view text,
               Place begin, Place end) {
  if (lua_istable(lua, 3)) {
    // A table is asked for the first capture, or for the whole match when the pattern has none; a
    // function gets all captures.
    search.pushCapture(0, begin, end);
    lua_gettable(lua, 3);
  } else {
    lua_pushvalue(lua, 3);
    lua_call(lua, search.pushCaptures(begin, end), 1);
  }
  if (!lua_toboolean(lua, -1)) {
    // The value goes first, because the buffer may keep a slot of its own on the stack and expects
    // it on top.
    lua_pop(lua, 1);
    luaL_addlstring(&result, text.data() + begin, end - begin);
  } else if (lua_isstring(lua, -1)) {
    luaL_addvalue(&result);
  } else {
    luaL_error(lua, "invalid replacement value (a %s)", luaL_typename(lua, -1));
  }
}

int gsub(lua_State* lua) {
  const std::string_view text = viewAt(lua, 1);
  std::string_view pattern = viewAt(lua, 2);
  const bool filled = lua_isstring(lua, 3);
  if (!filled && !lua_istable(lua, 3) && !lua_isfunction(lua, 3))
    luaL_typeerror(lua, 3, "string/function/table");
  // A text of n characters has no more than n + 1 matches, one for each place including its end.
  const auto most = luaL_optinteger(lua, 4, static_cast<lua_Integer>(text.size()) + 1);
  const bool anchored = takeAnchor(pattern);
  Search search(lua, "gsub", text, pattern);
  luaL_Buffer result;
  luaL_buffinit(lua, &result);
  lua_Integer count = 0;
  Place place = 0;
  for (Place lastEnd = none; count < most;) {
    const Place end = search.matchAt(place);
    // "b*" replaced by "-" in "abc" gives "-a-c-" and 3: after a match the same end is refused
    // once, so the next character is copied and the search moves on.
    if (end != none && end != lastEnd) {
      ++count;
      (filled ? addFilled : addAnswer)(lua, result, search, text, place, end);
      place = lastEnd = end;
    } else if (place < text.size()) {
      luaL_addchar(&result, text[place++]);
    } else {
      break;
    }
    if (anchored) break;
  }
  // What lies behind the last match when the count is reached or the pattern is anchored;
  // otherwise nothing is left.
  luaL_addlstring(&result, text.data() + place, text.size() - place);
  luaL_pushresult(&result);
  lua_pushinteger(lua, count);
  return 2;
}

}  // namespace

void ScriptPatterns::install(lua_State* lua) {
  const luaL_Reg functions[] = {
      {"find", find}, {"match", match}, {"gmatch", gmatch}, {"gsub", gsub}, {nullptr, nullptr}};
  // Functions already in the table under these names are replaced.
  luaL_setfuncs(lua, functions, 0);
}
