// Cells of the map and the places they stand for, against exact values.
#include <gtest/gtest.h>

#include "game/QELUtility.h"
#include "tests/game/Cells.h"

void PrintTo(const Vec3& v, std::ostream* out) { *out << v.x << " " << v.y << " " << v.z; }

TEST(MapCells, PlacesAndCells) {
  struct Case {
    Vec3 place;
    MapPos building, unit;
  };
  // The map reaches from -22 to 22; cells count to the right with x and downwards against z. {0.4,
  // 0, 0.4} is 22.4 and 21.6 from the corner, so {22, 21}; unit cells are a third as wide, and
  // 67.2 and 64.8 give {67, 64}.
  const Case cases[] = {
      {{-22, 0, 22}, {0, 0}, {0, 0}},        {{21.9f, 5, -21.9f}, {43, 43}, {131, 131}},
      {{0.4f, 0, 0.4f}, {22, 21}, {67, 64}}, {{-22.5f, 0, 22}, {-1, 0}, {-2, 0}},
      {{-23, 0, 23.5f}, {-2, -2}, {-4, -5}},  // an exact multiple out there counts one further
  };
  for (const Case& c : cases) {
    EXPECT_EQ(QELUtility::WorldPosToMapPos(c.place, OT_Building), c.building);
    EXPECT_EQ(QELUtility::WorldPosToMapPos(c.place, OT_Avatar), c.unit);
  }
  // The middle of the cell: half a unit from the edge at -22, or a sixth for unit cells.
  EXPECT_EQ(QELUtility::MapPosToWorldPos({0, 0}, OT_Building), Vec3(-21.5f, 0, 21.5f));
  EXPECT_EQ(QELUtility::MapPosToWorldPos({0, 0}, OT_Avatar), Vec3(-21.833334f, 0, 21.833334f));
}

TEST(MapCells, EveryCellFindsItsWayBack) {
  for (const ObjectType type : {OT_Building, OT_Avatar}) {
    const int row = type == OT_Building ? 44 : 132;
    for (int number = 0; number < row * row; ++number) {
      const Vec3 place = QELUtility::OneDimenToWorldPos(number, type);
      ASSERT_EQ(QELUtility::WorldPosToOneDimen(place, type), number) << type;
    }
  }
  EXPECT_EQ(QELUtility::OneDimenToTwoDimen(45, OT_Building), (MapPos{1, 1}));
  EXPECT_EQ(QELUtility::OneDimenToTwoDimen(133, OT_Avatar), (MapPos{1, 1}));
}

TEST(MapCells, BuildingsCoverUnitCells) {
  const std::vector<MapPos> all{{6, 3}, {6, 4}, {6, 5}, {7, 3}, {7, 4},
                                {7, 5}, {8, 3}, {8, 4}, {8, 5}};
  EXPECT_EQ(QELUtility::ConvertMacroToMicro({2, 1}), all);
  EXPECT_EQ(QELUtility::ConvertMacroCenterToMicro({2, 1}), (std::vector<MapPos>{{7, 4}}));
  for (const MapPos& cell : all) EXPECT_EQ(QELUtility::ConvertMicroToMacro(cell), (MapPos{2, 1}));
  EXPECT_EQ(QELUtility::LeftTopToBuildingPos({0, 0}, 3, 3), Vec3(-20.5f, 0, 20.5f));
  // The centre of a rectangle 2 wide and 4 high: -22 + 10 + 1 = -11 and 22 - 4 - 2 = 16.
  EXPECT_EQ(QELUtility::LeftTopToBuildingPos({{10, 4}, 2, 4}), Vec3(-11, 0, 16));
}

TEST(MapCells, RangesIgnoreHeight) {
  // 3 and 4 make a distance of 5 on the ground.
  const Vec3 tower(0, 9, 0), near(3, 0, 4);
  EXPECT_TRUE(QELUtility::InAttackRange(tower, near, 5));
  EXPECT_FALSE(QELUtility::InAttackRange(tower, near, 4.9f));
  // A negative range still reaches what stands on the same spot.
  EXPECT_TRUE(QELUtility::InAttackRange(tower, {0, 0, 0}, -1));
  EXPECT_FALSE(QELUtility::InAttackRange(tower, {0.1f, 0, 0}, -1));
  EXPECT_TRUE(QELUtility::InAttackRange(tower, near, 6, 5));
  EXPECT_FALSE(QELUtility::InAttackRange(tower, near, 6, 5.1f));
  // Height does count here: the way is 5 long and 2.5 is half of it. A range of 99 covers it
  // already, so the start is kept.
  EXPECT_EQ(QELUtility::GetNearestPos({0, 0, 0}, {0, 3, 4}, 2.5f), Vec3(0, 1.5f, 2));
  EXPECT_EQ(QELUtility::GetNearestPos({1, 0, 0}, {0, 3, 4}, 99), Vec3(1, 0, 0));
}

TEST(MapCells, LinesTouchEveryCellOnTheirWay) {
  using Cells = std::vector<MapPos>;
  // Each line is also the expected result, with its first and last cell as the ends. Where it runs
  // through a corner, the cells on both sides belong to it, as {1, 0} and {0, 1} do in the third.
  const Cells cases[] = {
      {{0, 0}},
      {{0, 0}, {1, 0}, {1, 1}, {2, 1}},
      {{0, 0}, {1, 0}, {0, 1}, {1, 1}, {2, 1}, {1, 2}, {2, 2}},
      {{0, 0}, {1, 0}, {2, 0}, {1, 1}, {2, 1}, {3, 1}},  // right through a corner
      {{0, 0}, {0, 1}, {0, 2}, {1, 1}, {1, 2}, {1, 3}},
      {{5, 5}, {4, 5}, {3, 5}, {4, 4}, {3, 4}, {2, 4}},
  };
  for (const Cells& line : cases) {
    EXPECT_EQ(QELUtility::Bresenham_SuperCover(line.front(), line.back()), line);
  }
}
