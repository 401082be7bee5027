/*
 * Checks the text helpers and the pattern matcher against fixed inputs and expected outputs.
 * Larger groups of cases stand in a table that one loop runs through, while single edge cases are
 * checked directly. Each test builds its own data, so the order of the tests does not matter. The
 * expected texts are exact, down to digits, signs and letter case, so a change in rounding or in
 * case mapping shows up here.
 */
#include <gtest/gtest.h>

#include "engine/lang/Regex.h"
#include "engine/reflect/Type.h"

TEST(Texts, NumbersReadAsTheGamePrintsThem) {
  // The float 0.1f keeps its error when widened to double, so 15 significant digits give
  // 0.100000001490116, while the double 0.1 comes out short. 123456789012345 has 15 digits and is
  // written in full; 1e15 would need 16 and turns to an exponent, as does 1e-5, but not 0.0001.
  // Trailing zeros go, and negative zero loses its sign.
  const std::pair<double, const char*> numbers[] = {{0.1f, "0.100000001490116"},
                                                    {0.1, "0.1"},
                                                    {1e-5, "1E-05"},
                                                    {0.0001, "0.0001"},
                                                    {1e15, "1E+15"},
                                                    {123456789012345, "123456789012345"},
                                                    {-2.50, "-2.5"},
                                                    {1 / 3.0, "0.333333333333333"},
                                                    {-0.0, "0"},
                                                    {-HUGE_VAL, "-Infinity"}};
  for (const auto& [value, expected] : numbers) EXPECT_EQ(text::number(value), expected);
  // A float is shown with seven significant digits, which hides the widening error seen above:
  // 1234567.8f rounds to 1234568 and 0.1f stays 0.1.
  const std::pair<float, const char*> shown[] = {
      {0.1f, "0.1"}, {1234567.8f, "1234568"}, {2, "2"}, {33.333333f, "33.33333"}};
  for (const auto& [value, expected] : shown) EXPECT_EQ(text::shown(value), expected);
  // -1.0625 and 0.125 are exact in binary, so both are true ties. They round away from zero, where
  // rounding to even would give -1.062 and 0.12. A negative number that rounds to nothing also
  // drops its minus sign.
  EXPECT_EQ(text::fixed(-1.0625, 3), "-1.063");
  EXPECT_EQ(text::fixed(0.125, 2), "0.13");
  EXPECT_EQ(text::fixed(-0.001, 2), "0.00");
  EXPECT_EQ(text::fixed(1e15, 0), "1000000000000000");

  int whole = 7;
  // The whole text must be one number that fits the type: 3000000000 is above the int limit of
  // 2147483647, and "1 2" fails although it begins with a number. Spaces around the number and a
  // single plus sign are accepted, as the next check shows.
  for (const char* wrong : {"", "x", "1.5", "3000000000", "+-5", "1 2"})
    EXPECT_FALSE(text::parse(wrong, whole)) << wrong;
  EXPECT_TRUE(text::parse(" +12 ", whole));
  EXPECT_EQ(whole, 12);
  float number = 0;
  EXPECT_TRUE(text::parse("-1.5e2", number));
  EXPECT_EQ(number, -150);
}

TEST(Texts, PlaceholdersNeverFail) {
  const struct {
    const char* format;
    const char* expected;
  } cases[] = {{"{0} of {1}", "7 of axe"},
               {"{0:D3}{0:X2}{0:N0}",
                "00707"
                "7"},
               {"{2:F1} {2:0.00} {2:0.#}", "1234.5 1234.50 1234.5"},
               {"{2:N2}", "1,234.50"},
               {"{5} {x} {", "{5} {x} {"},
               {"{{0}} }}", "{0} }"},
               {"{1:D2}", "axe"},
               {"{0:P0} {0:99999999999}", "700% 7"}};
  for (const auto& [format, expected] : cases)
    EXPECT_EQ(text::format(format, {7, "axe", 1234.5}), expected) << format;
}

TEST(Texts, WordsGoWithTheirNumbers) {
  // The number picks one of the forms split by bars and is not printed itself. With two forms,
  // only 1 takes the first. With three, the last digits decide: 101 takes the first form, 22 the
  // second, 12 and 0 the third. A number given as text, like "22", counts too.
  const auto gems = [](const text::Argument& number) {
    return text::format("{0:gem|gems} {0:самоцвет|самоцвета|самоцветов}", {number});
  };
  EXPECT_EQ(gems(1), "gem самоцвет");
  EXPECT_EQ(gems(0), "gems самоцветов");
  EXPECT_EQ(gems("22"), "gems самоцвета");
  EXPECT_EQ(gems(12), "gems самоцветов");
  EXPECT_EQ(gems(101), "gems самоцвет");
}

TEST(Texts, LengthsAreCountedInUtf16Units) {
  // In UTF-16 the first three characters take one unit each, the emoji two and the z one, which
  // makes 6, though the UTF-8 string holds 11 bytes.
  const std::string text = "a\u00e9\u4e2d\U0001F600z";
  EXPECT_EQ(text::length(text), 6);
  EXPECT_EQ(text::cut(text, 0, 3), "a\u00e9\u4e2d");
  EXPECT_EQ(text::cut(text, 0, 4), "a\u00e9\u4e2d");  // half a character is left out
  // The second argument is the start and the third a count, both in UTF-16 units. Units 3 and 4
  // are the two halves of the emoji. A count that reaches past the end, as in the next check, is
  // cut to what is there.
  EXPECT_EQ(text::cut(text, 3, 2), "\U0001F600");
  EXPECT_EQ(text::cut(text, 5, 9), "z");
  // Broken UTF-8 still has a length: the stray FF counts as one, the unfinished pair E4 B8 as one
  // and the a as one. The literal is split because the compiler would otherwise read the a as a
  // further hex digit of B8.
  EXPECT_EQ(text::length("\xFF\xE4\xB8"
                         "a"),
            3);
  // Case changes letter by letter and only where a plain partner exists: the dotted capital I, the
  // sharp s and the y with dots stay as they are, while Cyrillic letters are changed.
  EXPECT_EQ(text::lower("\u00c9CL\u0410\u0130"), "\u00e9cl\u0430\u0130");
  EXPECT_EQ(text::upper("stra\u00dfe \u00ff\u0451"), "STRA\u00dfE \u00ff\u0401");
}

TEST(Texts, FieldNamesSortAsOnTheWire) {
  std::vector<std::string> names{"z1_player_avatar",
                                 "b_sendTime",
                                 "z_player_exp",
                                 "c1_player_name",
                                 "A_type",
                                 "a_type",
                                 "c0_player_id",
                                 "z0_player_title",
                                 "d_message_id",
                                 "Zed",
                                 "a"};
  // Case is ignored at first and breaks ties only, small before capital. A_type stands before
  // a_type in the input, so the stable sort alone would leave them the wrong way round. The
  // underscore goes before digits, unlike in ASCII, which puts z_player_exp ahead of
  // z0_player_title.
  stableSort(names, text::fieldNameBefore);
  EXPECT_EQ(names, (std::vector<std::string>{"a", "a_type", "A_type", "b_sendTime", "c0_player_id",
                                             "c1_player_name", "d_message_id", "z_player_exp",
                                             "z0_player_title", "z1_player_avatar", "Zed"}));
}

TEST(Texts, DatesAndColours) {
  EXPECT_EQ(text::date(0), "1970-01-01 00:00");
  EXPECT_EQ(text::date(1'709'210'096, "yyyy_MM_dd_HH_mm ss"), "2024_02_29_12_34 56");
  // Times before 1970 count backwards, so -1 is the last second of the previous day rather than a
  // negative time of day.
  EXPECT_EQ(text::date(-1, "HH:mm:ss"), "23:59:59");
  EXPECT_EQ(Color::fromHex("ff8000").hex(), "FF8000");
  EXPECT_EQ(Color::fromHex("nonsense"), Color::white());
}

TEST(Texts, PatternsMatchAsTheGameWritesThem) {
  const char* const mail =
      R"(^([\w-\.]+)@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.)|(([\w-]+\.)+))([a-zA-Z]{2,4}|[0-9]{1,3})(\]?)$)";
  const struct {
    const char *pattern, *text;
    // Without an end anchor a match of the beginning is enough, so the phone pattern accepts
    // trailing words but not a leading space. The mail pattern wants 2 to 4 letters at the end,
    // which rules out the five of trade. "Ann" fails because the first letter must be followed by
    // at least three more characters. The class \w also covers letters outside ASCII.
    bool expected;
  } cases[] = {{mail, "j\u00f6rg.a-b@mail.de", true},
               {mail, "a@b", false},
               {mail, "a b@mail.de", false},
               {mail, "a@mail.trade", false},
               {mail, "a@[10.20.30.40]", true},
               {"^[1][0-9]{10}", "13800000000 call me", true},
               {"^[1][0-9]{10}", " 13800000000", false},
               {R"(^[a-zA-Z][\w\.\@\-]{3,20}$)", "Anna-Li", true},
               {R"(^[a-zA-Z][\w\.\@\-]{3,20}$)", "Ann", false},
               {"^(ab|c)*d?$", "ababccd", true},
               {"^(ab|c)*d?$", "aabd", false},
               {"[^a-c]", "abcabc", false},
               {"x*", "", true}};
  for (const auto& [pattern, text, expected] : cases)
    EXPECT_EQ(matches(text, pattern), expected) << pattern << " in " << text;
  // A search that tries one way after the other would not end.
  EXPECT_FALSE(matches(std::string(5000, 'a'), "^(a|a|a*)*b$"));
}
