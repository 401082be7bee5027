// The map of the player's wonders: they are built with what challenges of the alliance bring, and
// stand where he has put them.
#include "base/buildings/WonderBuilding.h"
#include "engine/object/Scene.h"
#include "game/scenes/WonderData.h"
#include "tests/boot/NewPlayer.h"
#include "tests/boot/PlayedGame.h"

namespace {

// Goes from the home scene to the wonder map and back by clicks, as a player would. The test drags
// a wonder, upgrades it, leaves and comes again, so that place and level have to outlast the
// scene.
struct Wonders : PlayedGame {
  void enter() {
    Driver::waitFor("PlayerAvatarPrefab(Clone)");
    Driver::click("PlayerAvatarPrefab(Clone)");
    Driver::waitFor("To my wonder");
    Driver::click("To my wonder");
    Driver::waitFor("WonderUI(Clone)/ALB/btnReturn");
    FrameLoop::run(2);
  }
  static void leave() {
    Driver::click("btnReturn");
    FrameLoop::run(4);
  }
  // Looks the building up anew at each call and does not check that there is one, so it may be
  // called only between enter() and leave().
  static const WonderData& wonder() { return *Scene::first<QuvLua::WonderBuilding>()->Data(); }
  static constexpr const char* place = "Wonder_Colosseum(Clone)/BuildingCollider";
};

TEST_F(Wonders, GrowAndStayWhereTheyWerePut) {
  // The wonder is spliced in behind the literal text of last_mail, so the spelling here has to
  // match the file.
  serve({{"new_player.json", text::replace(*Files::read("backend/data/new_player.json"),
                                           R"("last_mail": 0,)", R"("last_mail": 0,
    "wonders": {"gold": 0, "silver": 1200, "map": [
      {"build_id": 5555, "build_type": 5555, "level": 0, "position": 0, "status": 1,
       "wonder_id": 1, "exp": 0, "percent": 0}]},)")}});
  start();
  ASSERT_TRUE(reaches("2dtest"));
  NewPlayer::begin("Julia");
  enter();
  // Copied as a number, since wonder() hands out the live record that the drag changes.
  const int first = wonder().leftTopPos;
  Driver::click(place);
  const Vec2 from = Driver::placeOf(place);
  Driver::drag(from, from + Vec2{200, 60});
  const int moved = wonder().leftTopPos;
  EXPECT_NE(moved, first);
  Driver::click("btnReload");
  EXPECT_TRUE(FrameLoop::runUntil([] { return wonder().level == 1; }, 60));
  EXPECT_TRUE(says("0/2000"));
  picture("wonder");
  leave();
  enter();
  EXPECT_EQ(wonder().leftTopPos, moved);
  EXPECT_EQ(wonder().level, 1);
  leave();
  EXPECT_FALSE(Scene::first<QuvLua::WonderBuilding>());
}

}  // namespace
