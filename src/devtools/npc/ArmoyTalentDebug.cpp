/*
 * Adds up talent points for three things: defences and walls, heroes at their rally points, and
 * the player's troops. Each method appends its own block of lines, between a start and an end
 * title, to the caller's list and returns the sum. They share no state and do not clear the list,
 * so the order of the calls decides only the order of the blocks.
 */
#include "devtools/npc/ArmoyTalentDebug.h"

#include "base/walls_and_items/Wall.h"
#include "battle/defences/Defence.h"
#include "battle/hero_posts/RallyPoint.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/Hero.h"
#include "config/units/ArmoyTalentAssets.h"
#include "config/units/ArmoyTalentConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "core/logs/ZVGdb.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(ArmoyTalentDebug, Component) {}

using Lines = std::vector<std::string>;

static void rule(Lines& lines, const char* title) {
  lines.push_back(fmt::format("------------------------{}-------------------------", title));
}

int ArmoyTalentDebug::CulculateDefenceBuildingPoint(SceneManager* scenceManager,
                                                    Lines& detailInfoList) {
  rule(detailInfoList, "DEFENCE BUILDING POINT START");
  int sum = 0;
  for (const Ref<QELBuilding>& building : scenceManager->GetBuildingList()) {
    const QELBuilding* one = building.get();
    if (!dynamic_cast<const Defence*>(one) && !dynamic_cast<const Wall*>(one)) continue;
    const int level = one->level();
    const int talent =
        level < 1 ? 0 : Conf::ArmoyTalentConfManager::Instance()->GetTalent(one->objectID, level);
    sum += talent;
    detailInfoList.push_back(fmt::format("---- {} ---", one->name()));
    detailInfoList.push_back(fmt::format("Level:{} , Talent:{} , ", level, talent));
  }
  detailInfoList.push_back(fmt::format("Total towers point:{}", sum));
  detailInfoList.push_back(fmt::format("Defence Building Point:{}", sum));
  rule(detailInfoList, "DEFENCE BUILDING POINT END");
  return sum;
}

int ArmoyTalentDebug::CulculateDefenceHeroPoint(SceneManager* scenceManager,
                                                Lines& detailInfoList) {
  rule(detailInfoList, "DEFENCE HERO POINT START");
  int sum = 0;
  for (const Ref<QELObject>& point : scenceManager->GetBuilding(BID_RallyPoint)) {
    // A cast to a reference throws std::bad_cast on a mismatch, so this relies on each object
    // found under BID_RallyPoint being a RallyPoint.
    const Ref<Hero> hero = dynamic_cast<const RallyPoint&>(*point).hero();
    if (!hero) continue;
    const AttackComponent& weapon = *hero->attackComponent();
    const float hpRate = ArmoyTalentAssets::Instance()->heroHpRate;
    int talent = 0;
    // Both values are divisors below. If either is 0, the hero counts 0 and is still listed.
    if (weapon.interval() == 0 || hpRate == 0) {
      ZVTools::ZVGdb::L(enumText(hero->objectID) + " has no attack interval or hit point rate");
    } else {
      const float perSecond = static_cast<float>(weapon.damage()) / weapon.interval();
      // Damage per second times hit points in units of the rate: damage 30 at interval 2 gives 15,
      // and 1000 hit points at rate 100 give 10, so the talent is 150.
      talent = num::toInt(perSecond * (static_cast<float>(hero->totalHP()) / hpRate));
    }
    sum += talent;
    detailInfoList.push_back(fmt::format("---- {} ---", enumText(hero->objectID)));
    detailInfoList.push_back(
        fmt::format("Talent:{} , Hp:{} , damage:{}", talent, hero->totalHP(), weapon.damage()));
  }
  detailInfoList.push_back(fmt::format("Total hero point:{}", sum));
  detailInfoList.push_back(fmt::format("Defence Hero Point:{}", sum));
  rule(detailInfoList, "DEFENCE HERO POINT END");
  return sum;
}

int ArmoyTalentDebug::CulculateArmyPoint(SceneManager* /*scenceManager*/, Lines& detailInfoList) {
  rule(detailInfoList, "ARMY POINT START");
  int sum = 0;
  for (const GeninusFactor& factor : ArmoyTalentAssets::Instance()->armyTalents) {
    if (!Conf::AvatarConfManager::Instance()->GetConf(factor.id)) continue;
    // Levels come from the player and not from the scene, which is why the scene parameter has no
    // name. Troops at level 0 or below are left out altogether, unlike buildings, which are listed
    // with 0.
    const int level = player().GetSoldierLevel(factor.id);
    if (level <= 0) continue;
    // Made whole for each troop before adding, so the total matches the sum of the printed
    // numbers.
    const int talent = num::toInt(ArmoyTalentAssets::Instance()->GetArmyValue(factor.id, level));
    sum += talent;
    detailInfoList.push_back(fmt::format("---- {} ---", enumText(factor.id)));
    detailInfoList.push_back(fmt::format("Level:{} , Talent:{} , ", level, talent));
  }
  detailInfoList.push_back(fmt::format("Army Point:{}", sum));
  rule(detailInfoList, "ARMY POINT END");
  return sum;
}
