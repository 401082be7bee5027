// Heroes who stand guard in the city.
#include "base/buildings/Shrine.h"
#include "battle/hero_posts/RallyPoint.h"
#include "config/units/HeroConfManager.h"
#include "config/units/HeroSkillConfManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "heroes/data/HeroData.h"
#include "tests/battle/Battlefield.h"

namespace {

// A base with the hero tables loaded and a town centre of level 9. player is a reference to the
// manager's own player, bound before the constructor's body runs.
struct Guards : BaseWithTables {
  Guards() {
    load<Conf::HeroConfManager, Conf::HeroSkillConfManager>();
    player.SetTownCenterLevel(9);
  }
  // Puts a hero without a post, which -1 stands for, into the player's dictionary. The reference
  // stays good as long as the entry does.
  HeroData& hire(QELObjectID id, int place) {
    const auto hero = std::make_shared<HeroData>();
    hero->objectID = id;
    hero->level = 1;
    hero->slotIndex = place;
    hero->defencePos = -1;
    player.heroDict[id] = hero;
    return *hero;
  }
  PlayerData& player = *PlayerManager::instance()->Player;
};

}  // namespace

TEST_F(Guards, CanBeChangedAtTheirRallyPoint) {
  HeroData &first = hire(HID_Centurion, 1), &second = hire(HID_Athena, 2);
  hire(HID_Anthony, 0);  // whom the shrine does not send anywhere
  const int cell = QELUtility::TwoDimenToOneDimen({26, 20}, OT_Building);
  // The post has to be set before the shrine is built, because the rally point is expected to
  // stand there right afterwards.
  first.defencePos = cell;
  build(BID_Shrine, {20, 20});
  const Ref<RallyPoint> post = RallyPoint::OfHero(HID_Centurion);
  ASSERT_TRUE(post);
  home().Select(&post->node());
  Driver::wait(1);
  Driver::click("BuildingOperate/14-SetDefence");
  Driver::wait(1);
  Driver::click("heroRoot/pfbIcon(Clone)");
  // The icon clicked is Athena's, so Anthony is not the one offered. She takes over the cell, and
  // the Centurion goes back to -1.
  EXPECT_EQ(post->heroID(), HID_Athena);
  EXPECT_EQ(second.defencePos, cell);
  EXPECT_EQ(first.defencePos, -1);
  EXPECT_TRUE(second.IsDirty()) << "the next upload tells it";
}
