// What a town centre allows, by its level.
#include "tests/game/Base.h"
#include "unmade/config/TownCenterLevelPreData.h"

TEST_F(Base, ALevelOfTheTownCentreAllowsSoMany) {
  BuildingCountPreData rule;
  rule.allowCounts = Array<BuildingLimited>(5);
  // Place 0 belongs to level 1, so level 4 reads place 3 and gets 2. Levels above 5 keep the last
  // entry.
  for (const auto& [place, count] : {std::pair{0, 1}, {1, 1}, {2, 2}, {3, 2}, {4, 3}}) {
    rule.allowCounts[place].allowCount = count;
  }
  struct Case {
    int level, count;
    bool max;
    int next;
  };
  TownCenter& town = put<TownCenter>(BID_TownCenter, 1, {20, 20});
  // next is the first level that allows more: from 1 it is 3, where the count rises to 2. At the
  // maximum it is 6, one past the five entries.
  for (const Case& at :
       {Case{1, 1, false, 3}, {4, 2, false, 5}, {5, 3, true, 6}, {9, 3, true, 6}}) {
    town.level(at.level);
    EXPECT_EQ(rule.count(), at.count) << at.level;
    EXPECT_EQ(rule.isMax(), at.max) << at.level;
    EXPECT_EQ(rule.requirement(), at.next) << at.level;
  }
}
