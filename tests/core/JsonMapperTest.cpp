/*
 * Checks how the mapper turns decoded JSON into described records and back. Texts pass through the
 * codec into a Sample whose fields cover the supported kinds and marks, and a table compares the
 * field with the expected text and the number of reports. Later tests cover copying between
 * records, custom parsers, the choice of a class for scene objects and bindable values. The mapper
 * is a single shared instance, so parsers registered in one test stay for the next unless they are
 * removed.
 */
#include <gtest/gtest.h>

#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "core/json/ServerNameAttribute.h"
#include "core/patterns/ZVBindableProperty.h"
#include "game/buildings/ResourceCollectorData.h"
#include "game/objects/AvatarData.h"
#include "game/objects/JsonTypesManager.h"

using namespace VqJson;

namespace {

// The values leave out 1, so a number taken as a position in the list would give another member
// than one taken as a value.
enum class Metal : int { None = 0, Gold = 2, Iron = 3 };

struct Part {
  int a = 7;
  DESCRIBED(Part)
};
struct Ratios {
  float level = 0.1f;
  DESCRIBED(Ratios)
};
struct Base {
  std::string inherited = "old";
  DESCRIBED(Base)
};
struct Sample : Base {
  // Defaults such as true, -1 and "none" differ from zero and empty, so a field left alone can be
  // told from one that was cleared.
  bool open = true;
  int level = -1;
  float speed = 1;
  double exact = 1;
  Metal metal = Metal::Iron;
  std::string name = "none";
  std::int64_t wide = 5;
  Array<int> places{1, 2};
  Array<float> factors{1};
  std::vector<Part> parts{Part{}};
  std::vector<float> shares{1};
  std::vector<std::vector<int>> grid;
  Dictionary<std::string, int> counts{{"x", 1}};
  Part part{9};
  std::shared_ptr<Part> shared;
  std::string previous = "start";
  int next = 0;
  int hidden = 1, readOnly = 2, writeOnly = 3;
  int gem = 0;
  ZVFramework::ZVIntProperty state;
  Vec3 place{1, 2, 3};
  DESCRIBED(Sample)
};

DESCRIBE_ENUM(Metal) { MEMBERS(None, Gold, Iron); }
DESCRIBE(Part) { FIELDS(a); }
DESCRIBE(Ratios) { FIELDS(level); }
DESCRIBE(Base) { FIELDS(inherited); }
DESCRIBE(Sample, Base) {
  FIELDS(open, level, speed, exact, metal, name, wide, places, factors, parts, shares, grid, counts,
         part, shared, previous, next, hidden, readOnly, writeOnly, gem, state, place);
  // A text equal to "na", in capitals as well, or an empty one leaves the field as it was; "7" is
  // still taken.
  MARK(previous, IgnoreNullAttribute{"na"});
  // With both names in the text the reader takes id; the writer uses next_time.
  MARK(next, ServerNameAttribute{"id", "next_time"});
  MARK(hidden, IgnoreFieldAttribute{});
  // Read from a text but left out when writing; the mark on writeOnly does the reverse.
  MARK(readOnly, NoEncode{});
  MARK(writeOnly, NoDecode{});
  // Left out while it is 0; once it is 5 it is written.
  MARK(gem, IgnoreDefaultAttribute{});
}

JsonDataReflector& mapper() { return *JsonDataReflector::Instance(); }

// Makes a new Sample for the text, so fields that the text does not name show their defaults.
std::shared_ptr<Sample> read(const std::string& json) {
  return mapper().getCustomObjectFromJsonData<Sample>(RuntimeJSON::jsonDecode(json));
}
std::string write(const AnyRecord& record) {
  return RuntimeJSON::jsonEncode(mapper().getJsonDataFromObject(record));
}

// Collects what the mapper reports.
struct Reports {
  std::vector<std::string> all;
  Reports() {
    mapper().AddExceptionListener(
        {Owner::always(),
         [this](const std::string& message, const std::string&) { all.push_back(message); }});
  }
};

}  // namespace

TEST(JsonMapper, ConvertsEachKindOfField) {
  struct Case {
    const char* json;
    std::function<std::string(const Sample&)> field;
    const char* expected;
    // Messages expected: an int that had to be rounded or came from a bool costs one, an int that
    // cannot be read costs two, and a bad float or enum one.
    int reports = 0;
  };
  const auto open = [](const Sample& s) { return text::boolean(s.open); };
  const auto level = [](const Sample& s) { return std::to_string(s.level); };
  const auto speed = [](const Sample& s) { return text::shown(s.speed); };
  const auto metal = [](const Sample& s) { return enumText(s.metal); };
  const auto name = [](const Sample& s) { return s.name; };
  const auto previous = [](const Sample& s) { return s.previous; };
  // Halves round to the even neighbour: 2.5 gives 2, but 3.5 gives 4. A bool is true for 1 and
  // "TRUE", and false for -3, 0.5 and "no". Enums take a number even without a member, as 77,
  // while names must match in case. Null and the text "false" leave level at -1 without a message,
  // whereas a value that fails to convert leaves it there with messages.
  const Case cases[] = {
      {R"({"open":1})", open, "True"},
      {R"({"open":"TRUE"})", open, "True"},
      {R"({"open":-3})", open, "False"},
      {R"({"open":0.5})", open, "False"},
      {R"({"open":"no"})", open, "False"},
      {R"({"open":false})", open, "False"},
      {R"({"open":" False"})", open, "True"},  // a backend's word for nothing
      {R"({"level":5})", level, "5"},
      {R"({"level":"12"})", level, "12"},
      {R"({"level":2.5})", level, "2", 1},
      {R"({"level":3.5})", level, "4", 1},
      {R"({"level":true})", level, "1", 1},
      {R"({"level":"abc"})", level, "-1", 2},
      {R"({"level":3000000000})", level, "-1", 2},
      {R"({"level":[1]})", level, "-1", 2},
      {R"({"level":null})", level, "-1"},
      {R"({"level":"false"})", level, "-1"},
      {R"({"speed":"2.5"})", speed, "2.5"},
      {R"({"speed":"fast"})", speed, "1", 1},
      {R"({"metal":2})", metal, "Gold"},
      {R"({"metal":"Gold"})", metal, "Gold"},
      {R"({"metal":77})", metal, "77"},
      {R"({"metal":"gold"})", metal, "Iron", 1},
      {R"({"metal":2.5})", metal, "Iron", 1},
      {R"({"name":5})", name, "5"},
      {R"({"name":0.1})", name, "0.1"},
      {R"({"name":true})", name, "True"},
      {R"({"name":"FALSE"})", name, "none"},
      {R"({"Name":"x"})", name, "none"},
      {R"({"previous":"NA"})", previous, "start"},
      {R"({"previous":""})", previous, "start"},
      {R"({"previous":"7"})", previous, "7"},
      {R"({"inherited":"new"})", [](const Sample& s) { return s.inherited; }, "new"},
      {R"({"id":4, "next_time":5, "next":6})",
       [](const Sample& s) { return std::to_string(s.next); }, "4"},
      {R"({"hidden":9, "readOnly":9, "writeOnly":9, "wide":9})",
       [](const Sample& s) {
         return fmt::format("{} {} {} {}", s.hidden, s.readOnly, s.writeOnly, s.wide);
       },
       "1 9 3 5"}};
  Reports reports;
  for (const Case& one : cases) {
    // One collector serves the whole table, so it is emptied to count the messages of this case
    // alone.
    reports.all.clear();
    EXPECT_EQ(one.field(*read(one.json)), one.expected) << one.json;
    EXPECT_EQ(reports.all.size(), one.reports) << one.json;
  }
  read(R"({"level":1.5})");
  EXPECT_EQ(reports.all.back(), "Can not convert to int, key = level, val = 1.5,val=1.5");
}

TEST(JsonMapper, FillsListsAndNestedRecords) {
  const auto full = read(R"({"places":[3, "4", null, 2.5], "factors":[5, 6], "grid":[[1], []],
      "parts":[null, {"a":1}], "shares":[0.5], "part":{}, "shared":{"a":2}, "counts":{"y":2}})");
  // The text "4" is converted, null becomes 0 and 2.5 is rounded to 2.
  EXPECT_EQ(full->places, (Array<int>{3, 4, 0, 2}));
  // The array takes its length from the text but not its numbers: [5, 6] gives two zeros.
  EXPECT_EQ(full->factors, (Array<float>{0, 0}));
  EXPECT_EQ(full->grid, (std::vector<std::vector<int>>{{1}, {}}));
  ASSERT_EQ(full->parts.size(), 2u);
  // A null in a list of records still makes a Part, with its default 7.
  EXPECT_EQ(full->parts[0].a, 7);
  EXPECT_EQ(full->parts[1].a, 1);
  // The default entry is gone, yet 0.5 is not taken in.
  EXPECT_TRUE(full->shares.empty());
  EXPECT_EQ(full->part.a, 7);  // a fresh one, not that of the outer constructor
  EXPECT_EQ(full->shared->a, 2);
  // A dictionary is not read at all: it keeps x and does not get y.
  EXPECT_EQ(full->counts.keys(), std::vector<std::string>{"x"});

  const auto wrong = read(R"({"places":{}, "parts":{}, "counts":[]})");
  // A map in place of a list empties an Array but leaves a vector of records with its default
  // entry.
  EXPECT_TRUE(wrong->places.empty());
  EXPECT_EQ(wrong->parts.size(), 1u);
  Reports reports;
  const auto partly = read(R"({"places":["x", 2], "grid":[1, [3]], "counts":[1], "level":4})");
  // A bad entry keeps its place, as 0 here and as an empty row in grid, so later entries do not
  // move up.
  EXPECT_EQ(partly->places, (Array<int>{0, 2}));
  EXPECT_EQ(partly->grid, (std::vector<std::vector<int>>{{}, {3}}));
  // Comes after the broken fields in the text and is still read: a failure does not end the
  // record.
  EXPECT_EQ(partly->level, 4);
  EXPECT_EQ(reports.all.size(), 3u);
  // No value at all gives a record with its defaults, not a null pointer.
  EXPECT_EQ(mapper().getCustomObjectFromJsonData<Sample>(Value())->level, -1);
  const Value texts = RuntimeJSON::jsonDecode(R"(["a", 1])");
  EXPECT_EQ(mapper().getCustomGenericObjectFromArray<std::vector<std::string>>(texts),
            (std::vector<std::string>{"a", "1"}));
}

TEST(JsonMapper, WritesWhatPeersExpect) {
  JsonTypesManager::InitCustomParsers();
  Sample sample;
  sample.speed = 0.1f;
  sample.shares = {1.5f};
  sample.grid = {{1, 2}};
  sample.state = 7;
  // Besides the marked fields, open, wide, place and the null shared are missing. The lists of
  // floats and the dictionary are written as empty, though they hold values. The field of the base
  // comes after those of Sample itself.
  EXPECT_EQ(write(sample),
            R"({"level":-1, "speed":0.100000001490116, "exact":1, "metal":3, "name":"none", )"
            R"("places":[1, 2], "factors":[], "parts":[{"a":7}], "shares":[], "grid":[[1, 2]], )"
            R"("counts":[], "part":{"a":9}, "previous":"start", "next_time":0, "writeOnly":3, )"
            R"("state":7, "inherited":"old"})");
  sample.gem = 5;
  EXPECT_NE(write(sample).find(R"("gem":5)"), std::string::npos);
  // The bindable value is written as a plain 7, and the reader must turn that back into a
  // property.
  EXPECT_EQ(read(write(sample))->state.Value(), 7);
  EXPECT_EQ(write(nullptr), "null");
}

TEST(JsonMapper, CopiesAndSumsFieldsOfTheSameName) {
  Sample from, to;
  from.level = 5;
  to.level = 10;
  from.name = "new";
  // Numbers are added, 10 + 5 = 15, while a text has no sum and is replaced.
  mapper().PlusSamePropertyValue(from, to);
  EXPECT_EQ(to.level, 15);
  EXPECT_EQ(to.name, "new");
  mapper().SubSamePropertyValue(from, to);
  EXPECT_EQ(to.level, 10);
  mapper().CopySamePropertyValue(from, to);
  EXPECT_EQ(to.level, 5);

  const Ratios ratios;
  to.level = 3;
  // The records are of unrelated types and meet by field name alone. The 0.5 is added to the
  // factor first, 3 * (0.1 + 0.5) = 1.8, and the int cuts this down to 1.
  mapper().MultiSamePropertyValue(ratios, to, 0.5f);
  EXPECT_EQ(to.level, 1);  // 1.8
  mapper().CopySamePropertyValue(ratios, to);
  EXPECT_EQ(to.level, 1);  // a float is no int
}

TEST(JsonMapper, ParsersMakeWholeClasses) {
  // The parser ignores the JSON it is given, so the number in a Part tells which parser made it.
  const auto parser = [](int a) {
    return JsonDataReflector::CustomDeserialize(
        Owner::always(), [a](const Type&, const JsonValue&) -> Value {
          return Value::from(std::make_shared<Part>(Part{a}));
        });
  };
  mapper().RegisterCustomParser(typeOf<Part>(), parser(1));
  mapper().RegisterCustomParser(typeOf<Part>(), parser(2));
  const auto sample = read(R"({"part":0, "shared":0, "parts":[0]})");
  // Three parts with 1 each: the first registration stays, as the second parser would have made
  // the sum 6. It serves a direct field, a shared pointer and a list entry alike.
  EXPECT_EQ(sample->part.a + sample->shared->a + sample->parts[0].a, 3);
  // Has to go again, or the shared mapper would go on making Part{1} in tests that follow.
  EXPECT_TRUE(mapper().UnregisterCustomParser(typeOf<Part>()));
  EXPECT_FALSE(mapper().UnregisterCustomParser(typeOf<Part>()));
}

TEST(JsonMapper, SceneObjectsGetTheirOwnRecords) {
  JsonTypesManager::InitCustomParsers();
  // Asks for the base type and gives the name of the class that was really made, or "none" without
  // an object.
  const auto typeOfRecord = [](const char* json) -> std::string {
    const Value made =
        mapper().getObjectFromJsonData(typeOf<ObjectData>(), RuntimeJSON::jsonDecode(json));
    return made.instance() ? made.instance()->type->name : "none";
  };
  // The class follows from build_type, which may also come as a text such as "13"; without it no
  // object is made.
  const std::pair<const char*, const char*> cases[] = {
      {R"({"build_type":2})", "ResourceCollectorData"},
      {R"({"build_type":"13"})", "GuildCastleData"},
      {R"({"build_type":212})", "BuildingData"},
      {R"({"build_type":215})", "AvatarData"},
      {R"({"build_type":757})", "TrapTimeData"},
      {R"({"level":2})", "none"}};
  for (const auto& [json, expected] : cases) EXPECT_EQ(typeOfRecord(json), expected) << json;
}

TEST(JsonMapper, BindableValuesTravelAsPlainOnes) {
  using namespace ZVFramework;
  JsonTypesManager::InitCustomParsers();
  // Goes from the plain value into a property and back to a plain one.
  const auto made = [](const Type& type, const Value& plain) {
    return JsonTypesManager::SerializeBindableProperty(mapper().getObjectFromJsonData(type, plain));
  };
  // Stricter than a plain bool field, which takes 1 as true. A value that does not fit gives the
  // type's default: 2.5 is no whole number and 300 is too large for a byte, so both end as 0.
  EXPECT_EQ(made(typeOf<ZVBoolProperty>(), 1), Value(false));
  EXPECT_EQ(made(typeOf<ZVBoolProperty>(), "True"), Value(true));
  EXPECT_EQ(made(typeOf<ZVIntProperty>(), 2.5), Value(0));
  EXPECT_EQ(made(typeOf<ZVIntProperty>(), 7.0), Value(7));
  EXPECT_EQ(made(typeOf<ZVByteProperty>(), 300), Value(0));
  EXPECT_EQ(made(typeOf<ZVStringProperty>(), 5.0), Value("5"));
}
