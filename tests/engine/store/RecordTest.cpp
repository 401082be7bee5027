/*
 * Checks that described structs survive the way into JSON text and back, and that the JSON reader
 * itself names the line of a fault. The DESCRIBE blocks list which fields take part; record::write
 * and record::read work from those lists and call the RecordSteps hooks that Offer counts. Faults
 * in single fields are looked for in the log, faults in the JSON text in the JsonError thrown.
 */
#include "engine/store/RecordText.h"

#include "tests/engine/store/Logged.h"

namespace shop {

enum class Kind : int { Food = 1, Gold = 7 };

struct Price {
  Kind kind = Kind::Food;
  int count = 1;
  DESCRIBED(Price)
};

// The two counters are left out of FIELDS, so they count hook calls without showing up in the
// text.
struct Offer : RecordSteps {
  std::string title = "none";
  float rate = 0.1f;
  Price price;
  std::vector<Price> more;
  std::shared_ptr<Price> bonus;
  std::vector<unsigned char> picture;
  Color color;
  Dictionary<int, int> cache;
  int written = 0, read = 0;
  void beforeWriting() override { ++written; }
  void afterReading() override { ++read; }
  DESCRIBED(Offer)
};

}  // namespace shop

DESCRIBE_ENUM(shop::Kind) { MEMBERS(Food, Gold); }
DESCRIBE(shop::Price) { FIELDS(kind, count); }
DESCRIBE(shop::Offer, RecordSteps) {
  FIELDS(title, rate, price, more, bonus, picture, color, cache);
}

using shop::Offer;

TEST(RecordText, GoesThereAndBack) {
  Offer offer;
  offer.title = "\"Gold\"\n";
  offer.price = {shop::Kind::Gold, 3};
  offer.more = {{}, {shop::Kind::Gold, -1}};
  // The bytes 00 FF are 16 bits, which base64 cuts into 0, 15 and 60 and pads: "AP8=".
  offer.picture = {0, 255};
  // The cache is listed in FIELDS and filled here, yet the expected text has no such key.
  offer.cache[1] = 1;
  const std::string text = record::write(offer);
  EXPECT_EQ(text,
            R"({"title":"\"Gold\"\n","rate":0.1,"price":{"kind":7,"count":3},)"
            R"("more":[{"kind":1,"count":1},{"kind":7,"count":-1}],"bonus":null,"picture":"AP8=",)"
            R"("color":{"r":1.0,"g":1.0,"b":1.0,"a":1.0}})");
  Offer back;
  // Starts out set, so that the null in the text has to clear it; a skipped null would show up in
  // the second write.
  back.bonus = std::make_shared<shop::Price>();
  ASSERT_TRUE(record::read(text, back));
  EXPECT_EQ(record::write(back), text);
  EXPECT_EQ(offer.written, 1);
  EXPECT_EQ(back.read, 1);
}

TEST(RecordText, OneBadFieldKeepsItsDefaultAndTheRestIsRead) {
  const Logged log;
  Offer offer;
  ASSERT_TRUE(record::read(R"({"title": 5, "rate": "0.5", "price": {"kind": "Gold", "count": []},
      "more": [{"kind": "Silver"}, {"kind": "7", "count": "9"}, {"kind": "Silver"}],
      "bonus": {"count": 2}, "color": "#FF0000", "older": 1})",
                           offer));
  EXPECT_EQ(offer.title, "5");
  EXPECT_EQ(offer.rate, 0.5f);
  EXPECT_EQ(offer.price.kind, shop::Kind::Gold);
  EXPECT_EQ(offer.price.count, 1);
  EXPECT_EQ(offer.more.at(0).kind, shop::Kind::Food);
  EXPECT_EQ(offer.more.at(1).count, 9);
  EXPECT_EQ(offer.bonus->count, 2);
  EXPECT_EQ(offer.color, (Color{1, 0, 0, 1}));
  // Three values fail but two lines come: "Silver" fails twice for the same field and is told
  // once. The unknown key "older" is not told at all.
  EXPECT_EQ(log.lines.size(), 2u);
  EXPECT_EQ(log.count("shop.Price.kind"), 1);
  EXPECT_EQ(log.count("shop.Price.count"), 1);

  // A text that is empty, broken or no object makes the whole read fail and leaves the earlier
  // values in place.
  for (const char* none : {"", "[1]", "{"}) EXPECT_FALSE(record::read(none, offer)) << none;
  EXPECT_EQ(offer.title, "5");
}

TEST(Json, TellsWhereATextIsBroken) {
  const std::pair<std::string, std::string> cases[] = {
      {"{\n  \"a\": 1 // one\n  \"b\": 2\n}", "f:3: a , or } is missing"},
      {"{\"a\": 1, \"a\": 2}", "f:1: \"a\" stands here twice"},
      {"[1,\n2,\n]", "f:3: a value is missing"},
      {"[\"a\nb\"]", "f:1: a text does not end on its line"},
      {"[\"\\x\"]", "f:1: a \\ stands before a letter that it does not belong to"},
      {"[01]", "f:1: a , or ] is missing"},
      {"[1.]", "f:1: a digit is missing"},
      {"[1] 2", "f:1: there is more after the end"},
      {"", "f:1: a value is missing"},
      {std::string("[1]\0", 4), "f:1: there is more after the end"},
      {std::string(100000, '['), "f:1: nested too deeply"}};
  for (const auto& [text, problem] : cases) {
    try {
      json::read(text, "f");
      ADD_FAILURE() << text.substr(0, 30) << " was read";
    } catch (const JsonError& error) {
      EXPECT_EQ(error.what(), problem);
    }
  }
}

TEST(Json, ReadsWhatItWrites) {
  const std::string text =
      R"([true,null,-5,5000000000,0.25,1e+300,2.0,"a\"\\\u0001é😀",{},{"b":[]}])";
  EXPECT_EQ(json::write(json::read(text)), text);
  EXPECT_EQ(json::write(json::read(json::writeFile(json::read(text)))), text);
  // The first two escapes after é are a surrogate pair and make one character; the lone half
  // before "!" becomes U+FFFD, the bytes EF BF BD.
  EXPECT_EQ(json::read("\"\\u00e9\\ud83d\\ude00\\ud83d!\"").text(), "é😀\xEF\xBF\xBD!");

  json::Lines lines;
  // Lines are looked up by the address of a Value, so the lookups must go through this very tree
  // and not through a copy.
  const Value value = json::read("{\n\"a\":\n [1,\n 2]}", "f", lines);
  const Value& list = *value.map()->find("a");
  EXPECT_EQ(lines.at(&list), 3);
  EXPECT_EQ(lines.at(&list.list()->at(1)), 4);
}
