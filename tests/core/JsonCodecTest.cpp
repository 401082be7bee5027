/*
 * Pins down what the JSON reader accepts and the exact text that the writer produces. Reading goes
 * through a helper that decodes and encodes again, so a table can compare plain texts. The outcome
 * of the latest reading is kept in static state of the codec, so the checks of success, error
 * index and snippet must follow directly on the decode they are about.
 */
#include <gtest/gtest.h>

#include "core/json/RuntimeJSON.h"
#include "engine/store/Json.h"

using VqJson::RuntimeJSON;

namespace {

// What a text reads as, written again.
std::string read(const std::string& text) {
  return RuntimeJSON::jsonEncode(RuntimeJSON::jsonDecode(text));
}

}  // namespace

TEST(JsonCodec, ReadsLeniently) {
  const std::pair<const char*, const char*> cases[] = {
      {R"({"a":1,,"b":2})", R"({"a":1, "b":2})"},
      {R"({"a":1 "b":2,})", R"({"a":1, "b":2})"},
      {R"({"a":1 "a":2})", R"({"a":2})"},
      {R"([{"a":{"x":1}, "a":{"x":2}, "b":{"x":3, "x":4}}, {"a":5, "a":6}, {"b":7, "a":8}])",
       R"([{"a":{"x":2}, "b":{"x":4}}, {"a":6}, {"b":7, "a":8}])"},
      {R"([{"a\\":1}, {"a\\":2}, {"a\":3}])", "null"},
      {"[1,,2,]", "[1, 2]"},
      {"[1] tail", "[1]"},
      {"truex", "true"},
      {R"({"a":{"b" 1},"c":2})", R"({"a":null})"},  // the inner end closes the outer map
      {R"({"a":1)", "null"},
      {R"([[1,}, 2])", "null"},
      {R"({12":1, "x":[]})", R"({"2":1, "x":[]})"},
      {"\"a\\qb\"", "\"ab\""},
      {"\"a\\\u00e9b\"", "\"ab\""},
      {R"("A\/\n\"")", R"("A/\n\"")"},
      {R"("\ud83d\ude00 \ud83d")", R"("\ud83d\ude00 \ufffd")"},
      {R"("\u00")", "null"},
      {"\"tab\there", "null"},
      {"[-0.5e+3, 1., 0.1, 1e-400]", "[-500, 1, 0.1, 0]"},
  };
  for (const auto& [text, expected] : cases) {
    EXPECT_EQ(read(text), expected) << text;
    // The texts that come out as null count as successful too: a value did begin, and a missing
    // end is not told as an error.
    EXPECT_TRUE(RuntimeJSON::lastDecodeSuccessful()) << text;
  }
}

TEST(JsonCodec, FailsWhereNoValueBegins) {
  for (const char* text : {"", "  ", "}", "nul", "<html>of a proxy</html>"}) {
    EXPECT_TRUE(RuntimeJSON::jsonDecode(text).isNone());
    EXPECT_FALSE(RuntimeJSON::lastDecodeSuccessful());
    // Also 0 for the two blanks: the index does not move past them.
    EXPECT_EQ(RuntimeJSON::getLastErrorIndex(), 0);
  }
  // The loop ended with the proxy's page, of which the snippet shows the first 16 characters.
  EXPECT_EQ(RuntimeJSON::getLastErrorSnippet(), "<html>of a proxy");
  RuntimeJSON::jsonDecode("[]");
  EXPECT_EQ(RuntimeJSON::getLastErrorIndex(), -1);
  EXPECT_EQ(RuntimeJSON::getLastErrorSnippet(), "");
}

TEST(JsonCodec, TakesNothingWithBrokenNumbersOrCharacterCodes) {
  for (const char* text :
       {"-", "[1-2]", "[1e]", "[1.2.3]", "1e999", R"(["\u00"])", R"("\u12g4")"}) {
    EXPECT_TRUE(RuntimeJSON::jsonDecode(text).isNone()) << text;
    EXPECT_FALSE(RuntimeJSON::lastDecodeSuccessful()) << text;
  }
}

TEST(JsonCodec, WritesOneFixedLayout) {
  // Numbers carry at most 15 significant digits, so the float 0.1 shows its widened value
  // 0.100000001490116 and the long integer is rounded to 1.23456789012346E+18.
  const std::pair<Value, const char*> cases[] = {
      {ValueMap{{"x", 3}, {"y", "a/b\n"}}, R"({"x":3, "y":"a/b\n"})"},
      {ValueList{true, Value(), "z"}, R"([true, null, "z"])"},
      {"é中\x7f\v\U0001F600", R"("\u00e9\u4e2d\u007f\u000b\ud83d\ude00")"},
      {0.1f, "0.100000001490116"},
      {1e15, "1E+15"},
      {0.00001, "1E-05"},
      {std::int64_t{1234567890123456789}, "1.23456789012346E+18"},
      {-123456.789, "-123456.789"},
      {std::make_shared<std::vector<std::uint8_t>>(2, std::uint8_t{7}), "[7, 7]"}};
  for (const auto& [value, expected] : cases) EXPECT_EQ(RuntimeJSON::jsonEncode(value), expected);
}

TEST(JsonCodec, LeavesOutWhatHasNoForm) {
  const Value record(Vec3(1, 2, 3));
  const Value list = ValueList{1, record, "z"};
  // A value without a form vanishes together with its comma or its key; no null takes its place.
  EXPECT_EQ(RuntimeJSON::jsonEncode(list), R"([1, "z"])");
  EXPECT_EQ(RuntimeJSON::jsonEncode(ValueMap{{"r", record}, {"a", 1}}), R"({"a":1})");
  EXPECT_EQ(RuntimeJSON::jsonEncode(record), "");
  // With the switch off, one such item leaves the whole list without a text.
  RuntimeJSON::sUseJsonEx(false);
  EXPECT_EQ(RuntimeJSON::jsonEncode(list), "");
}

TEST(JsonCodec, WritesOnlyPlainCharactersAsTheyAre) {
  for (int c = 1; c < 128; ++c) {
    // The character moves through all 20 places, so the result may not depend on how far it is
    // from either end.
    for (int place = 0; place < 20; ++place) {
      std::string text(20, 'a');
      text[place] = static_cast<char>(c);
      const std::string written = RuntimeJSON::jsonEncode(text);
      const bool plain = c >= ' ' && c < 127 && c != '"' && c != '\\';
      ASSERT_EQ(written == '"' + text + '"', plain) << c << " at " << place;
      ASSERT_EQ(RuntimeJSON::jsonDecode(written), Value(text)) << c << " at " << place;
    }
  }
}

// Texts from other players reach the reader too.
TEST(JsonCodec, SurvivesHostileTexts) {
  const std::string deep(100000, '[');
  EXPECT_EQ(read(deep), "null");
  // The first 13 characters reach just into the deep list; what becomes of its inside is left
  // open.
  EXPECT_EQ(read("{\"a\":1, \"b\":" + deep + std::string(100000, ']') + ", \"c\":3}").substr(0, 13),
            R"({"a":1, "b":[)");
  EXPECT_TRUE(read(deep + std::string(100000, ']')).starts_with("[[["));
  std::string maps;
  // Opens a map inside the previous one under an empty key, and none is closed.
  for (int i = 0; i < 100000; ++i) maps += "{\"\":";
  EXPECT_EQ(read(maps), "null");
  // The first two quotes are a complete empty string, the other 999998 a tail that is ignored.
  EXPECT_EQ(read(std::string(1000000, '"')), "\"\"");
}
