// What blessings add in battle, and where they count at all.
#include "battle/units/Army.h"
#include "battle/units/Hercules.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/modes/BleesingConfigManager.h"
#include "config/modes/BlessingData.h"
#include "config/units/HeroSkillConfManager.h"
#include "game/buildings/QELBuilding.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/LowLimitSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "heroes/data/HeroData.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingTexts.h"
#include "modes/championship/ChampionshipManager.h"

// Every lookup by side that goes through here gets the lists of the replay while one runs, and the
// live ones otherwise; a missing replay manager counts as no replay. The result is a reference, so
// what a caller changes in it stays changed. Keeping the two pairs apart stops a replay from
// overwriting what the player really wears.
BlessingItemManager::Places& BlessingItemManager::PlacesOf(bool isPlayer) {
  const ReplayManager* const replays = ReplayManager::instance();
  if (replays && replays->isReplay) return isPlayer ? dicAttBlessingItems : dicDefBlessingItems;
  return isPlayer ? dicBlessingItems : dicOpponentBlessingItems;
}

// A season of the championship may do without blessings.
static bool forbiddenBySeason(SceneManager* scene) {
  // Both conditions are needed: a HighLimitSceneManger scene and a kind of battle that has a
  // season. When the championship or its season is not there, nothing is forbidden.
  if (!dynamic_cast<HighLimitSceneManger*>(scene) || !BattleKind::now().hasSeason) return false;
  const auto* const championship = Championship::ChampionshipManager::Current();
  return championship && championship->Season() && !championship->Season()->HasBlessing();
}

// The gate in front of all values below: while it is closed, attack and hit points come back
// unchanged and the other questions answer 0. The level of the town is asked last, after the
// cheaper reasons to say no.
bool BlessingItemManager::IsOpen() {
  // Tried again at each call as long as there is no configuration yet.
  if (!mBsCnf) mBsCnf = Conf::GameSettingsConfManager::Instance()->GetConfig<BlessingSettingConf>();
  const PlayerManager* const players = PlayerManager::instance();
  SceneManager* const scene = QELCamera::ActiveScene();
  if (!Settings().isOpen || !players || forbiddenBySeason(scene)) return false;
  // A replay shows a battle already fought, so the present town level of whoever watches must not
  // switch its blessings off.
  if (dynamic_cast<ReplaySceneManager*>(scene)) return true;
  // Without a configuration 0 is required, so the town level holds nobody back.
  const int required = mBsCnf ? mBsCnf->blessing_required_town_lv : 0;
  return players->Player->GetTownCenterLevel() >= required;
}

// Buildings are looked up by their own uID, so two of the same kind can wear different blessings.
// Heroes and troops are looked up by objectID, so all of one kind on a side share theirs. Anything
// else gets an empty list, which adds nothing.
BlessingItemManager::Items BlessingItemManager::GetBlessingDatas(const QELObject& object) {
  const bool isPlayer = object.IsAttacker();
  if (dynamic_cast<const QELBuilding*>(&object))
    return ItemsOf(std::to_string(object.uID), ItemPlace::InBuilding, isPlayer);
  const std::string kind = std::to_string(object.objectID);
  if (dynamic_cast<const Hero*>(&object)) return ItemsOf(kind, ItemPlace::InHero, isPlayer);
  if (dynamic_cast<const Army*>(&object)) return ItemsOf(kind, ItemPlace::InArmy, isPlayer);
  return {};
}

// The same search for callers that have only numbers and no object. The range of the id decides
// the place, and whatever is neither army nor hero is taken for a building and sought by uid,
// where GetBlessingDatas would give an empty list.
BlessingItemManager::Items BlessingItemManager::GetBlessingDatasEx(int objectId, int uid,
                                                                   bool isAttacker) {
  const std::string kind = std::to_string(objectId);
  if (objectId >= 200 && objectId < AID_End) return ItemsOf(kind, ItemPlace::InArmy, isAttacker);
  if (isHero(objectId)) return ItemsOf(kind, ItemPlace::InHero, isAttacker);
  return ItemsOf(std::to_string(uid), ItemPlace::InBuilding, isAttacker);
}

// Only the first blessing of a kind counts.
int BlessingItemManager::GetLevelVal(const Items& items, int kind, int base) {
  // The order of the list decides which one is first. Blessings without a row are passed over, and
  // later ones of the same kind are not added.
  for (const std::shared_ptr<BlessingItemData>& item : items) {
    const auto row = BlessingTexts::rowOf(*item);
    if (!row || row->type != kind) continue;
    const int value = row->GetLevelVal(item->level);
    // With per at 1 the value is a percentage of base: 25 on a base of 200 gives 50. Otherwise 25
    // is simply 25, whatever the base. A percentage of a base of 0 is therefore 0.
    return row->per == 1 ? num::toInt(float(value) / 100.0f * float(base)) : value;
  }
  return 0;
}

static Hercules* guardingHercules(SceneManager* scene) {
  if (!scene) return nullptr;
  // The first Hercules in the enemy list is taken, whether or not he has a post; LeftByHercules
  // asks for that afterwards.
  for (const Ref<QELAvatar>& unit : scene->GetEnemyArmyList()) {
    if (auto* const hercules = dynamic_cast<Hercules*>(unit.get())) return hercules;
  }
  return nullptr;
}

int BlessingItemManager::LeftByHercules(Kind kind, int objectId, bool isAttacker, int bonus) {
  SceneManager* const scene = QELCamera::ActiveScene();
  // Defenders keep their whole bonus, and so does everybody in a LowLimitSceneManager scene. A
  // null scene passes this test but ends at the next, as no Hercules is found in it.
  if (!isAttacker || dynamic_cast<LowLimitSceneManager*>(scene)) return bonus;
  const Hercules* const hercules = guardingHercules(scene);
  if (!hercules || !hercules->Post()) return bonus;
  int percent = kind == Attack ? hercules->GetStoneBlessAtkPercent(objectId)
                               : hercules->GetStoneBlessHpPercent(objectId);
  // A share below 100 is scaled once more by how far the skill item of the Hercules is ahead of
  // the attacker's artifact level. If the share is 60 and the setting for that lead is 50, 30
  // percent is left. A share of 100 or more is used as it is.
  if (percent < 100) {
    const int lead =
        hercules->heroData()->SkillItemLevel() -
        PlayerManager::instance()->battleData->GetAttackArtifactLevel(hercules->objectID);
    percent = percent * Conf::HeroSkillConfManager::Instance()->GetSkillRConf(lead) / 100;
  }
  // Multiplied first and divided last, because whole numbers lose the rest: a bonus of 45 at 30
  // percent is 1350 / 100, so 13. Dividing first would give 0.
  return bonus * percent / 100;
}

int BlessingItemManager::AddBonus(const Items& items, Kind kind, int objectId, bool isAttacker,
                                  int base) {
  const int bonus = GetLevelVal(items, kind, base);
  // Only a real gain is cut by the Hercules; 0 or a negative value goes straight into the sum.
  // With base 200, a bonus of 50 and 40 percent left, the result is 220.
  return base + (bonus > 0 ? LeftByHercules(kind, objectId, isAttacker, bonus) : bonus);
}

int BlessingItemManager::AddBlessingAttack(const QELObject& object, int attack) {
  if (!IsOpen()) return attack;
  // The attacking side stands for the player in the lookup, and the same flag tells LeftByHercules
  // whether the bonus may be cut.
  return AddBonus(GetBlessingDatas(object), Attack, object.objectID, object.IsAttacker(), attack);
}

int BlessingItemManager::AddBlessingHP(const QELObject& object, int hp) {
  if (!IsOpen()) return hp;
  return AddBonus(GetBlessingDatas(object), HitPoints, object.objectID, object.IsAttacker(), hp);
}

int BlessingItemManager::AddBlessingAttackEx(int objectId, int uid, bool isAttacker, int attack) {
  if (!IsOpen()) return attack;
  // Differs from AddBlessingAttack only in how the blessings are found; the sum and the cut by a
  // Hercules are the same.
  return AddBonus(GetBlessingDatasEx(objectId, uid, isAttacker), Attack, objectId, isAttacker,
                  attack);
}

int BlessingItemManager::AddBlessingHPEx(int objectId, int uid, bool isAttacker, int hp) {
  if (!IsOpen()) return hp;
  return AddBonus(GetBlessingDatasEx(objectId, uid, isAttacker), HitPoints, objectId, isAttacker,
                  hp);
}

// Gives the bonus alone, without a base and without the cut by a Hercules.
int BlessingItemManager::AddBlessingAnti(const QELObject& object, int kind, int targetId) {
  if (!IsOpen()) return 0;
  const Items items = GetBlessingDatas(object);
  // The base is 0 here, so a blessing that counts in percent yields 0 and only fixed values come
  // through.
  if (kind == Attack || kind == HitPoints) return GetLevelVal(items, kind, 0);
  int sum = 0;
  for (const std::shared_ptr<BlessingItemData>& item : items) {
    const auto row = BlessingTexts::rowOf(*item);
    if (!row) continue;
    // Unlike GetLevelVal this adds up all blessings that apply and does not look at the type of
    // the row. Attack counts only against targets the row accepts, while protection ignores
    // targetId.
    if (kind == AntiAttack && row->AntiTypeIsOk(targetId)) sum += row->GetAntiAtkVal(item->level);
    if (kind == Protection) sum += row->GetAntiHpVal(item->level);
  }
  return sum;
}

int BlessingItemManager::GetHpLv(const QELObject& object) {
  if (!IsOpen()) return 0;
  int highest = 0;
  for (const std::shared_ptr<BlessingItemData>& item : GetBlessingDatas(object)) {
    const auto row = BlessingTexts::rowOf(*item);
    // A blessing takes part only if it protects at its own level. The answer is the highest such
    // level, not the protection itself, and 0 when none protects.
    if (row && row->GetAntiHpVal(item->level) > 0) highest = std::max(highest, item->level);
  }
  return highest;
}

int BlessingItemManager::GetAtkValByHpLv(const QELObject& object, int level) {
  if (!IsOpen()) return 0;
  int highest = 0;
  for (const std::shared_ptr<BlessingItemData>& item : GetBlessingDatas(object)) {
    const auto row = BlessingTexts::rowOf(*item);
    // The value is read at the level handed in, not at the level of the item. Values are compared
    // and not summed, and the answer never falls below 0.
    if (row) highest = std::max(highest, row->GetAntiAtkVal(level));
  }
  return highest;
}
