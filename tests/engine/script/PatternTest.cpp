/*
 * Checks the pattern functions of the script language: find, match, gmatch and gsub. Each case is
 * a piece of script that run executes in a ScriptVm, turning the outcome into one line of text to
 * compare. The first test covers results, the second the messages for faulty patterns and
 * arguments, and the third the limits that stop costly patterns.
 */
#include <gtest/gtest.h>

#include "engine/script/ScriptVm.h"

namespace {

// A failed script returns its error text in place of the values, so one comparison serves both
// outcomes. Several results are joined by spaces, and none is written as nil.
std::string run(ScriptVm& vm, const std::string& text) {
  const ScriptResult result = vm.run(text, "Test");
  if (!result.ok()) return result.error;
  std::string all;
  for (const Value& value : result.values)
    all += (all.empty() ? "" : " ") + (value.isNone() ? "nil" : value.text());
  return all;
}

}  // namespace

// An empty match right after a real one does not count, so '%w*' replaces just twice in 'abc def'.
// A replacement of false or nil keeps the matched text but is still counted: '$c' stays and the
// count is 3. In gmatch a leading ^ is an ordinary character, while in find, match and gsub it
// ties the pattern to the start position.
TEST(Patterns, FindAndMatchAndReplace) {
  // Positions start at 1 and both ends are included, so an empty match ends one before it begins:
  // find('') gives 1 0. In 'abc' a search may still start at 4, just behind the text, but from 5
  // on the result is nil. Negative starts count from the end: -3 in 'abcabc' means position 4, so
  // the b at 5 is found. Those that reach before the text begin at 1.
  const std::pair<const char*, const char*> cases[] = {
      {"('hello world'):find('o w')", "5 7"},
      {"('a.b'):find('.', 1, true)", "2 2"},
      {"('a.b'):find('.', 2, true)", "2 2"},
      {"('abc'):find('')", "1 0"},
      {"('abc'):find('', 4)", "4 3"},
      {"('abc'):find('', 5)", "nil"},
      {"('abcabc'):find('b', -3)", "5 5"},
      {"('abcabc'):find('b+', -100)", "2 2"},
      {"('abcabc'):find('b+', math.mininteger)", "2 2"},
      {"('key = value'):find('(%w+) = (%w+)')", "1 11 key value"},
      {"('key = value'):match('(%w+) = (%w+)')", "key value"},
      {"('key'):match('()e()')", "2 3"},
      {"('((a)(b))'):match('((%w))')", "a a"},
      {"string.match(12345, '3.')", "34"},
      {"('  trim '):match('^%s*(.-)%s*$')", "trim"},
      {"('abc'):match('^b')", "nil"},
      {"('abc'):match('^b', 2)", "b"},
      {"('a$c'):match('$c')", "$c"},
      {"('a^c'):match('a^')", "a^"},
      {"('aaa'):match('a-$')", "aaa"},
      {"('aab'):match('a*ab')", "aab"},
      {"('colour color'):match('colou?r', 2)", "color"},
      {"('x'):match('y+')", "nil"},
      {"('f(a(b)c)d'):match('%b()')", "(a(b)c)"},
      {"('f(a(b'):match('%b()')", "nil"},
      {"('THE (quick) fox'):find('%f[%a]%a+%f[%A]')", "1 3"},
      {"('THE (quick) fox'):match('%f[%l]%l+')", "quick"},
      {"('end'):find('%f[%z]')", "4 3"},
      {"([[say \"it's\" so]]):match([[([\"'])(.-)%1]])", "\" it's"},
      {"('a]b-c^d'):match('[]]')", "]"},
      {"('a]b-c^d'):match('[^]a]+')", "b-c^d"},
      {"('a]b-c^d'):match('[%]-]', 3)", "-"},
      {"('a]b-c^d'):match('[c^]+')", "c^"},
      {"('0x1F;'):match('%x+', 3)", "1F"},
      {"('a1_ \\t!'):match('%W+')", "_ \t!"},
      {"('\\0\\1x'):match('%c+') == '\\0\\1'", "True"},
      {"('\\xC3\\xA9'):match('%a')", "nil"},
      {"('hello'):gsub('l', 'L')", "heLLo 2"},
      {"('hello'):gsub('l', 'L', 1)", "heLlo 1"},
      {"('hello'):gsub('', '-')", "-h-e-l-l-o- 6"},
      {"('abc def'):gsub('%w*', 'x')", "x x 2"},
      {"('abc'):gsub('^%w', '')", "bc 1"},
      {"('a b'):gsub('(%w) (%w)', '%2 %1 %0 %%')", "b a a b % 1"},
      {"('ab'):gsub('%w', '%1%1')", "aabb 2"},
      {"('ab'):gsub('()', '%1')", "1a2b3 3"},
      {"('$a $b $c'):gsub('$(%w)', {a = 'x', b = 5, c = false})", "x 5 $c 3"},
      {"('a1b2'):gsub('(%a)(%d)', function(a, b) return b ~= '2' and b .. a end)", "1ab2 2"},
      {"(function() local all = '' for k, v in ('a=1, b=2'):gmatch('(%w)=(%w)') do "
       "all = all .. v .. k end return all end)()",
       "1a2b"},
      {"(function() local n = 0 for _ in ('ab'):gmatch('%a*') do n = n + 1 end return n end)()",
       "1"},
      {"('a^b'):gmatch('^b')()", "^b"},
      {"('abab'):gmatch('a', 2)()", "a"},
  };
  ScriptVm vm;
  for (const auto& [text, expected] : cases)
    EXPECT_EQ(run(vm, "return " + std::string(text)), expected) << text;
}

TEST(Patterns, FaultsAreErrorsOfTheScript) {
  // These cases are run without "return", since a call is a complete statement by itself. They
  // cover broken patterns, captures that do not exist or are too many, and replacements of the
  // wrong kind.
  const std::pair<const char*, const char*> cases[] = {
      {"('a'):find('%')", "malformed pattern (ends with '%')"},
      {"('a'):find('[a')", "malformed pattern (missing ']')"},
      {"('a'):find('[%')", "malformed pattern (missing ']')"},
      {"('a'):find('%b(')", "malformed pattern (missing arguments to '%b')"},
      {"('a'):find('%fa')", "missing '[' after '%f' in pattern"},
      {"('a'):find('(a')", "unfinished capture"},
      {"('a'):match('a)')", "invalid pattern capture"},
      {"('aa'):find('(a)%2')", "invalid capture index %2"},
      {"('a'):find(('()'):rep(33))", "too many captures"},
      {"('a'):rep(1000):find(('a?'):rep(1000))", "pattern too complex"},
      {"('a'):gsub('a', '%2')", "invalid capture index %2"},
      {"('a'):gsub('a', '%x')", "invalid use of '%' in replacement string"},
      {"('a'):gsub('a', function() return {} end)", "invalid replacement value (a table)"},
      {"('a'):gsub('a')",
       "bad argument #2 to 'gsub' (string/function/table expected, got no value)"},
      {"string.find('a')", "bad argument #2 to 'find' (string expected, got no value)"},
  };
  ScriptVm vm;
  for (const auto& [text, expected] : cases) {
    const std::string error = run(vm, text);
    // The first 8 characters must be the script name given in run and the line, so that the fault
    // is blamed on the script's own line. The message is then looked for anywhere in the rest.
    EXPECT_EQ(error.substr(0, 8), "Test:1: ") << text << " gave " << error;
    EXPECT_NE(error.find(expected), std::string::npos) << text << " gave " << error;
  }
}

TEST(Patterns, NoneRunsOnWithoutEnd) {
  // The first pattern lets each of 40 optional letters be taken or left, about 2 to the power of
  // 40 ways. '%b()' on 99999 open brackets scans to the end from every start, some 5 billion
  // steps. The gsub with 9999 letters would build about 100 million characters. The last case
  // shows that a script cannot escape the limit by catching the error with pcall and looping on.
  const std::pair<const char*, const char*> cases[] = {
      {"local s = ('a'):rep(40) return s:find(('a?'):rep(40) .. s)", "string.find"},
      {"return ('a'):rep(9999):match('.-.-.-.-b')", "string.match"},
      {"return ('a'):rep(9999):gmatch('.*.*.*b')()", "string.gmatch"},
      {"return ('a'):rep(9999):gsub('.*.*b', '')", "string.gsub"},
      {"return ('('):rep(99999):find('%b()')", "string.find"},
      {"return ('x'):rep(9999):gsub('x', ('y'):rep(9999))", "not enough memory"},
      {"while true do pcall(string.find, ('a'):rep(99999), '.-.-b') end", "without end"},
  };
  for (const auto& [text, expected] : cases) {
    // Each case gets a new machine with small limits, so an earlier case cannot use up what a
    // later one needs.
    ScriptVm vm({5'000'000, 4 << 20});
    const std::string error = run(vm, text);
    EXPECT_NE(error.find(expected), std::string::npos) << text << " gave " << error;
    // The same machine must still work after being stopped; the budget spent by the failed script
    // may not count against the next one.
    EXPECT_EQ(run(vm, "return ('abc'):find('c')"), "3 3");
  }
}
