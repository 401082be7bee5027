/*
 * Checks the descriptions that let code reach classes, fields, enums and functions by name. The
 * small army classes are described by macros; the tests then look up a Type, set fields from
 * loosely typed Values, call functions and create objects by class name. Further tests cover how a
 * Value converts, how maps are shared and what is logged when guarded code throws.
 */
#include <gtest/gtest.h>

#include "engine/reflect/Type.h"
#include "tests/engine/store/Logged.h"

namespace army {

enum class Rank { Recruit, Veteran = 5 };

struct Pay : std::enable_shared_from_this<Pay> {
  int gold = 0;
  std::string note;
  DESCRIBED(Pay)
};

// Stands outside Soldier and is reached there as Medal. The underscore becomes a dot in the
// described name, army.Soldier.Medal, which can be looked up again.
struct Soldier_Medal {
  int year = 0;
  DESCRIBED(Soldier_Medal)
};

struct Soldier {
  using Medal = Soldier_Medal;
  virtual ~Soldier() = default;
  int level = 0;
  Rank rank = Rank::Recruit;
  std::vector<Pay> pay;
  std::shared_ptr<Pay> bonus;
  Dictionary<int, float> speeds;
  std::string last;
  void OnShow(int value) { last = std::to_string(value); }
  void OnShow(const std::string& text) { last = text; }
  int doubled(int value) const { return 2 * value; }
  DESCRIBED(Soldier)
};

struct Archer : Soldier {
  // friend is a C++ keyword, hence the underscore at the end; the description drops it and calls
  // the field "friend".
  bool friend_ = false;
  Medal medal;
  DESCRIBED(Archer)
};

}  // namespace army

DESCRIBE_ENUM(army::Rank) { MEMBERS(Recruit, Veteran); }
DESCRIBE(army::Pay) { FIELDS(gold, note); }
DESCRIBE(army::Soldier) {
  FIELDS(level, rank, pay, bonus, speeds);
  // An overloaded function needs one entry per signature, because its name alone does not say
  // which version is meant.
  HANDLER(OnShow, void(int));
  HANDLER(OnShow, void(const std::string&));
  FUNCTIONS(doubled);
}
DESCRIBE(army::Archer, army::Soldier) { FIELDS(friend_, medal); }
namespace army {
DESCRIBE(Soldier::Medal) { FIELDS(year); }
}  // namespace army

TEST(Describe, ReachesFieldsAndFunctionsByName) {
  const Type* type = Type::find("army.Archer");
  ASSERT_TRUE(type);
  EXPECT_EQ(type->shortName(), "Archer");
  EXPECT_EQ(type->fields[0].name, "friend");
  // A class lists its own fields first and those of its base after them: friend, medal, then level
  // at index 2.
  EXPECT_EQ(type->fields[2].name, "level");

  EXPECT_EQ(Type::find(type->field("medal")->type->name)->name, "army.Soldier.Medal");

  army::Archer archer;
  // Values are converted to the type of the field: the text "7" to an int, a member name to its
  // enum value, 4.0 to the int 4 and the key "2" to the int 2. Setting bonus, which was null, also
  // creates the Pay it points to.
  EXPECT_TRUE(type->field("level")->set(&archer, "7"));
  EXPECT_TRUE(type->field("rank")->set(&archer, "Veteran"));
  EXPECT_TRUE(
      type->field("pay")->set(&archer, ValueList{ValueMap{{"gold", 3}}, ValueMap{{"gold", 4.0}}}));
  EXPECT_TRUE(type->field("bonus")->set(&archer, ValueMap{{"note", "brave"}}));
  EXPECT_TRUE(type->field("speeds")->set(&archer, ValueMap{{"2", 1.5}}));
  // An unknown member name is refused and the field keeps its earlier value, Veteran.
  EXPECT_FALSE(type->field("rank")->set(&archer, "General"));
  EXPECT_EQ(archer.level, 7);
  EXPECT_EQ(archer.rank, army::Rank::Veteran);
  EXPECT_EQ(archer.pay.at(1).gold, 4);
  EXPECT_EQ(archer.bonus->note, "brave");
  // shared_from_this works only if the object was given to a shared_ptr of its real type, so this
  // checks how the description creates it.
  EXPECT_EQ(archer.bonus->shared_from_this(), archer.bonus);
  EXPECT_EQ(archer.speeds.get(2), 1.5f);

  const Value number = 5, word = "hello";
  // The arguments choose between the overloads: a number finds the int version and a word the
  // string version. Asking with no arguments finds neither and gives null.
  type->function("OnShow", &number, 1)->call(&archer, &number);
  EXPECT_EQ(archer.last, "5");
  type->function("OnShow", &word, 1)->call(&archer, &word);
  EXPECT_EQ(archer.last, "hello");
  EXPECT_EQ(type->function("doubled", &number, 1)->call(&archer, &number).as<int>(), 10);
  EXPECT_EQ(type->function("OnShow", nullptr, 0), nullptr);
}

TEST(Describe, FindsTheClassBehindABaseReference) {
  const std::shared_ptr<army::Soldier> soldier = std::make_shared<army::Archer>();
  const Value value = Value::from(soldier);
  // The Value records the class of the object itself, not that of the pointer it came from. It can
  // therefore be read back as an Archer, while an unrelated class gives null.
  EXPECT_EQ(value.instance()->type->name, "army.Archer");
  EXPECT_EQ(value.as<std::shared_ptr<army::Archer>>(), soldier);
  EXPECT_EQ(value.as<std::shared_ptr<army::Pay>>(), nullptr);
}

TEST(Describe, MakesOnlyTheFamilyThatIsAccepted) {
  EXPECT_EQ(typeOf(*makeNamed<army::Soldier>("army.Archer"))->name, "army.Archer");
  // A class that exists but does not derive from Soldier is refused just like a name that is
  // unknown.
  EXPECT_FALSE(makeNamed<army::Soldier>("army.Pay"));
  EXPECT_FALSE(makeNamed<army::Soldier>("army.Nobody"));
}

TEST(Values, ConvertWithoutLoss) {
  army::Soldier soldier;
  const Type& type = typeOf<army::Soldier>();
  EXPECT_FALSE(type.field("level")->set(&soldier, "many"));
  EXPECT_FALSE(type.field("level")->set(&soldier, ValueList{}));
  EXPECT_EQ(soldier.level, 0);
  // A number beyond the range of the field is not refused but held at the limit, so 3e10 becomes
  // INT_MAX. Text that is no number, or a list, fails and leaves the field untouched.
  EXPECT_TRUE(type.field("level")->set(&soldier, 3e10));
  EXPECT_EQ(soldier.level, INT_MAX);
  // This is 2 to the power of 53 plus 1, which a double cannot hold. Reading the text by way of a
  // double would give a neighbouring number.
  EXPECT_EQ(Value("9007199254740993").as<std::int64_t>(), 9007199254740993);
  EXPECT_EQ(Value(army::Rank::Veteran), Value(5));
  EXPECT_EQ(Value(0.1f).text(), "0.100000001490116");
}

TEST(Values, MapsAreSharedAndMayBeNone) {
  const auto map = std::make_shared<ValueMap>();
  // The Value holds the same map and not a copy, so the entry written through it is visible in
  // map. An empty map pointer counts as none.
  const Value value = Value::from(map);
  (*value.as<Value::Map>())["gold"] = 5;
  EXPECT_EQ(map->get("gold"), Value(5));
  EXPECT_TRUE(Value(Value::Map()).isNone());
}

TEST(Logging, ExceptionsTellWhereTheyWereThrown) {
  const Logged expected;
  std::vector<LogEntry> entries;
  Log::entries() += {Owner::always(), [&](const LogEntry& entry) { entries.push_back(entry); }};
  EXPECT_FALSE(guarded("a battle", [] { Type::required(typeid(int)); }));
  ASSERT_EQ(entries.size(), 1u);
  EXPECT_EQ(entries[0].kind, LogKind::Exception);
  // The i is the compiler's own name for int as typeid gives it, and guarded adds what was being
  // done when the exception came.
  EXPECT_EQ(entries[0].message, "class without description: i (in a battle)");
  EXPECT_NE(entries[0].stack.find("Type::required"), std::string::npos) << entries[0].stack;
}
