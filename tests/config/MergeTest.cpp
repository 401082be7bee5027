/*
 * Checks how flat JSON rows are folded into records with nested lists of levels. Things::read
 * parses a table and passes its rows on with "id" as the key, so rows that share an id become one
 * Thing and each adds one Level. A second read replaces the records of the first. The Magic types
 * show how a row can choose a derived record, whose GetUpConfType then decides the class of its
 * levels.
 */
#include <gtest/gtest.h>

#include "config/core/BaseConf.h"
#include "config/core/ISerialConf.h"
#include "config/core/TableFile.h"

namespace merge_test {

struct Level {
  int level = 0, cost = 0;
  virtual ~Level() = default;
  DESCRIBED(Level)
};
DESCRIBE(Level) { FIELDS(level, cost); }

struct MagicLevel : Level {
  float range = 0;
  DESCRIBED(MagicLevel)
};
DESCRIBE(MagicLevel, Level) { FIELDS(range); }

struct Thing : Conf::ISerialConf {
  int id = 0;
  std::string name;
  bool shown = true;
  Conf::Rows<Level> levels;
  // With null here, the levels are of the class that read names, Level. MagicThing returns a type
  // instead, and its rows then make MagicLevel objects.
  const Type* GetUpConfType() const override { return nullptr; }
  DESCRIBED(Thing)
};
DESCRIBE(Thing, Conf::ISerialConf) { FIELDS(id, name, shown, levels); }

struct MagicThing : Thing {
  const Type* GetUpConfType() const override { return &typeOf<MagicLevel>(); }
  DESCRIBED(MagicThing)
};
DESCRIBE(MagicThing, Thing) {}

class Things : public Conf::BaseConf<Things> {
 public:
  Conf::Rows<Thing> things;

  void read(const std::string& json) {
    const Conf::TableFile file(json, "things");
    CopyCombatDataToConfList<Level>(things, file.tables.front().rows, {"id"},
                                    &Things::CheckStringIntKey);
  }
  DESCRIBED(Things)
};
DESCRIBE(Things, Conf::AConf) {}

TEST(Merge, MakesOneRecordOfTheRowsOfAnObject) {
  Things* table = Things::Instance();
  table->read(R"([{"id":7,"name":"Hut","level":1,"cost":10},
                  {"id":8,"name":"Wall","level":1,"cost":5,"shown":"False"},
                  {"id":"7","name":"House","level":2,"cost":"much","shown":"1"}])");
  // Three rows make two records because the number 7 and the text "7" are the same key. The later
  // row's name wins, while "much" is no number and leaves that level's cost at 0.
  ASSERT_EQ(table->things.size(), 2u);
  const Thing& house = *table->things[0];
  EXPECT_EQ(house.name, "House");
  EXPECT_TRUE(house.shown);  // "1" is no truth value
  ASSERT_EQ(house.levels.size(), 2u);
  EXPECT_EQ(house.levels[0]->cost, 10);
  EXPECT_EQ(house.levels[1]->level, 2);
  EXPECT_EQ(house.levels[1]->cost, 0);
  EXPECT_FALSE(table->things[1]->shown);

  table->read(R"([{"id":9}])");
  ASSERT_EQ(table->things.size(), 1u);
  EXPECT_EQ(table->things[0]->id, 9);
}

TEST(Merge, ARowMayNameASpecialClassButNoForeignOne) {
  Log::printing(false);
  Things* table = Things::Instance();
  table->read(R"([{"id":1,"cls_type":")" + typeOf<MagicThing>().name + R"(","range":2.5},
                  {"id":2,"cls_type":")" +
              typeOf<Level>().name + R"("},
                  {"name":"without a key"}])");
  // The row without an id makes no record. The second row still makes one, but Level is no Thing,
  // so its class name is passed over.
  ASSERT_EQ(table->things.size(), 2u);
  const auto magic = std::dynamic_pointer_cast<MagicThing>(table->things[0]);
  ASSERT_TRUE(magic);
  const auto level = std::dynamic_pointer_cast<MagicLevel>(magic->levels.at(0));
  ASSERT_TRUE(level);
  EXPECT_EQ(level->range, 2.5f);
  EXPECT_FALSE(std::dynamic_pointer_cast<MagicThing>(table->things[1]));
}

}  // namespace merge_test
