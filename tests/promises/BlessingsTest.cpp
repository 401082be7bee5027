// What blessings say that they add, to those who can carry most of their kind.
#include "battle/units/AttackComponent.h"
#include "config/modes/BleesingConfigManager.h"
#include "config/modes/BlessingData.h"
#include "game/AtHand.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerData.h"
#include "heroes/data/HeroData.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingTexts.h"
#include "tests/promises/Promises.h"

namespace {

using Place = BlessingItemManager::ItemPlace;

// Heroes and soldiers are blessed by their kind, a tower by the number of the single building.
// `Field` builds its tower under this number, so that what `bless` gives reaches it.
constexpr int towerId = 1000;

// The carrier decides where the blessing is kept: a hero's id, this one tower, or else a kind of
// soldier. The code is also its guid, which is enough while one carrier has one blessing of a
// code.
std::shared_ptr<BlessingItemData> bless(int carrier, const std::string& code, int level) {
  const Place place = isHero(carrier)      ? Place::InHero
                      : carrier == towerId ? Place::InBuilding
                                           : Place::InArmy;
  const auto item = std::make_shared<BlessingItemData>();
  item->item_guid = item->item_code = code;
  item->level = level;
  item->place = int(place);
  item->target_id = std::to_string(carrier);
  // False for the tower alone, which stands against the hero and the soldier in these battles.
  BlessingItemManager::Instance()->SaveItem(item, place, place != Place::InBuilding);
  return item;
}

// The lists are emptied in place, on both sides, because `bless` saves for both.
void forgetBlessings() {
  for (const Place place : {Place::InHero, Place::InArmy, Place::InBuilding})
    for (const bool isPlayer : {true, false})
      BlessingItemManager::Instance()->GetAppointItems(place, isPlayer).clear();
}

// Of a hero, a soldier and a tower, in this order.
struct Field {
  // The order is that of `categories` and `carriers` in the test, so one index serves all of them.
  std::vector<double> hitPoints, damage;
  double hurt;  // the hero, by a blow of the tower

  // Making a Field is the measurement: the three are created under the blessings of this moment,
  // looked at and removed again. Blessings must therefore be given before.
  Field() {
    const auto hero = player().heroDict.get(HID_Hercules);
    hero->friend_ = true;
    hero->level = 30;
    SceneManager& scene = *QELCamera::ActiveScene();
    const std::vector<Ref<QELObject>> all = {
        scene.OnCreate(hero),
        scene.OnCreate(std::make_shared<AvatarData>(AID_Dragon, 8, MapPos{60, 90}, true)),
        Ref<QELObject>(Promises::build(BID_AntiAirTower, {20, 20}, 10, towerId).get())};
    for (const auto& one : all) {
      hitPoints.push_back(one->totalHP());
      damage.push_back(one->attackComponent()->damage());
    }
    // Sent after the full values were noted. The blow is exactly 100, so a share that a blessing
    // adds in percent appears as the same number of hit points.
    MessageRouter::instance()->SendAttackMessage(
        {.damage = 100, .receiver = all[0]->uID, .sender = all[2]->uID});
    hurt = all[0]->totalHP() - all[0]->curHP();
    for (const auto& one : all) one->node().destroyNow();
  }
};

TEST_F(Promises, BlessingsAddWhatTheySay) {
  const std::vector<std::string> categories = {"Heroes", "Soldiers", "Towers"};
  const std::array carriers = {int(HID_Hercules), int(AID_Dragon), towerId};
  enum Type { Attack = 1, HitPoints = 2, AgainstHeroes = 4, AgainstSuchTowers = 5 };
  player().SetTownCenterLevel(10);
  QELCamera::instance()->SetGameMode(MODE_Battle);
  // Must come before the first blessing, since later measurements are compared with it.
  const Field plain;
  bless(towerId, "6508", 15);
  const Field dangerous;
  forgetBlessings();
  int promises = 0;
  for (const auto& row : Conf::BleesingConfigManager::Instance()->GetConfig()->cnf_blessing) {
    // Equals the number of categories when the row belongs to none of them.
    const auto who = std::ranges::find(categories, row->Category_1) - categories.begin();
    if (who == std::ssize(categories)) continue;  // others take it in
    for (int level = 1; level <= 15; ++level, ++promises) {
      const std::string words = BlessingTexts::effectOf(*bless(carriers[who], row->ID, level));
      SCOPED_TRACE(fmt::format("Level {}: {}", level, words));
      if (row->type == AgainstSuchTowers) {
        bless(towerId, "6508", 15);
        // Here the number in the words is not compared: the hero, himself blessed, must merely
        // lose less than he did to the same blessed tower without it.
        EXPECT_LT(Field().hurt, dangerous.hurt);
      } else if (row->type == AgainstHeroes) {
        EXPECT_EQ(Field().hurt - plain.hurt, Promise::in(words).at(0).gain);
      } else {
        const auto part = row->type == Attack ? &Field::damage : &Field::hitPoints;
        // From 1000 to 1100 is a growth of 0.1, thus 10 percent. Half a percent is allowed for
        // values that are rounded.
        const double growth = (Field().*part)[who] / (plain.*part)[who] - 1;
        EXPECT_NEAR(growth * 100, Promise::in(words).at(0).gain, 0.5);
      }
      // Otherwise the next level would be measured on top of this one.
      forgetBlessings();
    }
  }
  // A table that was not loaded would pass without a single check. At 15 levels a row, this asks
  // for at least 34 rows.
  EXPECT_GT(promises, 500);
}

// "Hercules, when he guards a post, weakens the blessings of attackers."
TEST_F(Promises, HerculesAtHisPostWeakensTheBlessingsOfAllWhoCarryThem) {
  player().SetTownCenterLevel(10);
  const std::string hitPoints = "6502";
  // The order of the loop below fills it: [0] is measured with Hercules in the post, [1] with the
  // post empty.
  std::map<int, std::vector<int>> seen;  // with him, without
  for (const int guard : {int(HID_Hercules), 0}) {
    beginAttackOn(
        {standing(1, BID_TownCenter, {26, 20}), standing(2, BID_DefensePost, {20, 22}, guard, 1)},
        guard);
    FrameLoop::run(1);
    for (const auto& row :
         Conf::BleesingConfigManager::Instance()->GetConfig()->cnf_blessing_category) {
      const int kind = row->QELObjectID;
      if (row->Category == "Towers") continue;
      bless(kind, hitPoints, 15);
      // A kind that is found among the player's heroes is created as that hero, the others as
      // soldiers of level 8.
      const auto hero = player().heroDict.get(QELObjectID(kind));
      if (hero) hero->friend_ = true;
      const auto unit = hero ? QELCamera::ActiveScene()->OnCreate(hero)
                             : QELCamera::ActiveScene()->OnCreate(
                                   std::make_shared<AvatarData>(kind, 8, MapPos{60, 110}, true));
      seen[kind].push_back(unit->totalHP());
      unit->node().destroyNow();
    }
  }
  EXPECT_GT(seen.size(), 20);
  // Fewer hit points with the guard present, under the same blessing, show that he weakens it.
  for (const auto& [kind, both] : seen) EXPECT_LT(both[0], both[1]) << enumText(QELObjectID(kind));
}

}  // namespace
