// Buildings under the player's finger, and the camera above them.
#include "engine/camera/Camera.h"
#include "engine/draw/Sprite2D.h"
#include "engine/input/Input.h"
#include "engine/widgets/Driver.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/MapManager.h"
#include "tests/game/Base.h"

namespace {

// Both buildings are 3 cells wide: the mine covers columns 22 to 24 and the town 16 to 18. They
// are put after Base has filled the tables, and the camera then goes to the mine.
struct Moving : Base {
  GoldMine& mine = put<GoldMine, ResourceCollectorData>(BID_GoldMine, 1, {22, 22});
  TownCenter& town = put<TownCenter>(BID_TownCenter, 1, {16, 22});

  Moving() { QELCamera::instance()->MoveToBuilding({22, 22}); }

  static Vec2 onScreen(Vec3 place) {
    const Vec3 point = QELCamera::instance()->camera()->toScreen(place);
    return {point.x, point.y};
  }
  static void press(const QELBuilding& building) {
    Driver::click(onScreen(building.node().position()));
  }
  static void drag(const QELBuilding& building, MapPos cells) {
    const Vec3 place = building.node().position();
    // A cell is one unit wide, and cell rows grow against z, hence the minus.
    Driver::drag(onScreen(place), onScreen(place + Vec3(float(cells.x), 0, float(-cells.y))));
  }
  // Asks the map, and hides the at() of Base that sets the time.
  static Ref<QELBuilding> at(MapPos cell) { return MapManager::instance()->GetBuilding(cell); }
};

TEST_F(Moving, ABuildingIsSelectedFirstAndThenDragged) {
  drag(mine, {3, 0});
  EXPECT_EQ(mine.BuildingRect().leftTop, (MapPos{22, 22})) << "the camera went along instead";
  press(mine);
  ASSERT_EQ(home().Selected(), &mine.node());
  drag(mine, {3, -2});
  EXPECT_EQ(mine.OldBuildingRect().leftTop, (MapPos{25, 20}));
  const Vec3 place = QELUtility::LeftTopToBuildingPos(mine.BuildingRect());
  EXPECT_NEAR(mine.node().position().x, place.x, 0.01);
  EXPECT_NEAR(mine.node().position().z, place.z, 0.01);
  EXPECT_EQ(mine.BuildingData()->leftTopPos, 25 + 20 * 44);
  EXPECT_TRUE(mine.Dirty());
  // With 3 x 3 cells from {25, 20} the last one is {27, 22}.
  EXPECT_EQ(at({27, 22}), &mine);
  EXPECT_FALSE(at({22, 22}));
  press(mine);
  EXPECT_FALSE(home().Selected()) << "the second press puts it aside";
}

TEST_F(Moving, WhatIsSeenUnderTheFingerIsSelected) {
  const auto& front = put<TownCenter>(BID_TownCenter, 1, {25, 25});
  front.node().firstBelow<Sprite2D>()->scale = {5, 5, 1};  // hides the mine's foot
  FrameLoop::frame(0.02);
  // On the ground this point lies in {24, 24}, a cell of the mine, but the enlarged picture of the
  // town covers it.
  const Vec3 behind{-2, 0, 2};
  Driver::click(onScreen(front.node().position() + behind));
  EXPECT_EQ(home().Selected(), &front.node());
  press(mine);
  EXPECT_EQ(home().Selected(), &mine.node());
}

TEST_F(Moving, WhatIsDroppedOnAnotherBuildingGoesBack) {
  press(mine);
  // The mine would cover columns 17 to 19, of which 17 and 18 are the town's.
  drag(mine, {-5, 0});
  EXPECT_EQ(mine.operateState(), QELBuilding::OperateState::Moved);
  EXPECT_EQ(at({18, 22}), &town);
  // While it is held over the town the mine stands in no cell; the click on free ground puts it
  // back.
  EXPECT_FALSE(at({23, 22}));
  Driver::click(onScreen(QELUtility::MapPosToWorldPos({26, 30}, OT_Building)));
  EXPECT_EQ(mine.BuildingRect().leftTop, (MapPos{22, 22}));
  EXPECT_EQ(at({23, 22}), &mine);
  EXPECT_FALSE(home().Selected());
}

TEST_F(Moving, ANewBuildingTakesTheNearestFreePlaceAndIsPaidWhenItIsConfirmed) {
  // The hut takes on the building work, as its upgradeBuildingID() shows in the end.
  auto& hut = put<Hut, HutData>(BID_Hut, 1, {10, 10});
  player.InitGoldMax(1000);
  player.InitGold(150);
  const auto offer = [&] {
    // The qualified call picks the base class's OnCreate, which takes a kind and a cell.
    return dynamic_cast<QELBuilding*>(home().SceneManager::OnCreate(BID_GoldMine, {22, 22}).get());
  };
  const Ref<QELBuilding> dropped = offer();
  home().CancelBuild();
  FrameLoop::frame(0.02);
  // The object is gone after the frame that follows CancelBuild(), and the Ref then reads as
  // false.
  EXPECT_FALSE(dropped);
  const Ref<QELBuilding> built = offer();
  const MapPos place = built->BuildingRect().leftTop;
  EXPECT_FALSE(MapManager::instance()->IsOccupancy(built->BuildingRect()));
  EXPECT_EQ(std::max(std::abs(place.x - 22), std::abs(place.y - 22)), 3) << "beside the first";
  EXPECT_EQ(player.GetGold(), 150);
  home().Build();
  // The build cost of 100 from Base is taken by Build() and not by the offer.
  EXPECT_EQ(player.GetGold(), 50);
  EXPECT_EQ(built->State(), STATE_Upgrade);
  EXPECT_EQ(hut.upgradeBuildingID(), built->uID);
  EXPECT_EQ(at(place), built);
  EXPECT_EQ(home().GetBuildingCount(BID_GoldMine), 2);
}

TEST_F(Moving, TheCameraStaysAboveTheIsland) {
  const Camera& camera = *QELCamera::instance()->camera();
  const auto fromMiddle = [&] {
    const Ray ray = camera.ray({640, 360});
    // Where the ray through the middle of the 1280 x 720 screen meets the ground at y = 0.
    const Vec3 ground = ray.origin - ray.direction * (ray.origin.y / ray.direction.y);
    return (ground - QELUtility::MapPosToWorldPos({22, 22}, OT_Building)).length();
  };
  for (const Vec2 end : {Vec2{1200, 700}, Vec2{80, 20}}) {
    // Eight long drags one way: more than 10 shows that the camera moved, less than 48 that it was
    // held back.
    for (int i = 0; i < 8; ++i) Driver::drag(Vec2{640, 360}, end);
    EXPECT_GT(fromMiddle(), 10) << end.x;
    EXPECT_LT(fromMiddle(), 48) << end.x;
  }
  Input::feedWheel(-50);
  Driver::wait(0.1f);
  EXPECT_LE(camera.size, QELCamera::REF_SIZE_MAX);
  Input::feedWheel(100);
  Driver::wait(2);
  EXPECT_NEAR(camera.size, QELCamera::SIZE_MOREMIN, 0.1f) << "it springs back a little";
}

}  // namespace
