/*
 * Moves marked changes of the player or the opponent into a request's map. The take methods lead
 * to add or addList, which write a key and make any() true. Clearing a mark goes together with
 * handing the upload an undo step through WhenRefused; claim does both for plain bool marks, while
 * buildings, heroes, gems and others register their own. A new kind of change needs the same pair,
 * or a refused upload would lose it.
 */
#include "api/player/PlayerChanges.h"

#include "base/scene/BuildSceneManager.h"
#include "base/training/IntegratedTrainingData.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "battle_session/scenes/ReinforceArmy.h"
#include "config/items/QELItemConf.h"
#include "core/json/JsonDataReflector.h"
#include "game/buildings/QELBuilding.h"
#include "game/layouts/QELDataManager.h"
#include "game/objects/QELObjectID.h"
#include "game/player/KnownAmounts.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QELCamera.h"
#include "heroes/data/HeroData.h"
#include "net/requests/ZVSnsEvent.h"
#include "net/session/InstructionManager.h"
#include "tutorial/QelTutorialData.h"
#include "tutorial/QelTutorialManager.h"

// The owner is chosen once and held, so the undo steps stay with this record even if PlayerManager
// gets another opponent later.
PlayerChanges::PlayerChanges(ZVSnsEvent& upload, JsonMap& map, bool isPlayer)
    : mUpload(upload),
      mMap(map),
      mIsPlayer(isPlayer),
      mOwner(isPlayer ? PlayerManager::instance()->Player : PlayerManager::instance()->Opponent) {}

void PlayerChanges::add(const char* key, const Value& value) {
  mMap[key] = value;
  mAny = true;
}

// An empty list writes no key and does not count for any().
void PlayerChanges::addList(const char* key, JsonList list) {
  if (!list.empty()) add(key, std::move(list));
}

// The undo step refers to the mark itself, not to a copy, so the mark must be a member of the
// object that the holder points to.
template <class Holder>
bool PlayerChanges::claim(const std::shared_ptr<Holder>& holder, bool& mark) {
  if (!std::exchange(mark, false)) return false;
  mUpload.WhenRefused({holder, [&mark] { mark = true; }});
  return true;
}

// The caller works out the value even when the mark is not set, so it should be cheap to get and
// change nothing.
void PlayerChanges::take(bool& mark, const char* key, const Value& value) {
  if (claim(mOwner, mark)) add(key, value);
}

// The list is emptied at once, so buildings removed while the upload is under way start a new one.
// A refusal puts the old ids in front: with 4 and 9 sent and 12 removed since, the list becomes 4,
// 9, 12.
void PlayerChanges::takeRemovedBuildings() {
  const std::vector<int> ids = std::exchange(mOwner->deleteBuildingList, {});
  if (ids.empty()) return;
  mUpload.WhenRefused({mOwner, [owner = mOwner.get(), ids] {
                         auto& removed = owner->deleteBuildingList;
                         removed.insert(removed.begin(), ids.begin(), ids.end());
                       }});
  add("build_ids", JsonList(ids.begin(), ids.end()));
}

// For the player it is the home scene that is read, whatever scene is active; for an opponent it
// is the active one. Without layouts, camera or scene nothing is written and no mark is touched.
void PlayerChanges::takeBuildings() {
  QELDataManager* const layouts = QELDataManager::instance();
  const QELCamera* const camera = QELCamera::instance();
  if (!layouts || !camera) return;
  const Ref<SceneManager> scene =
      mIsPlayer ? Ref<SceneManager>(camera->buildSceneManager()) : camera->activeSceneManager();
  if (!scene) return;
  // The dirty buildings are noted before SaveToString runs, so the undo steps do not depend on
  // what saving does to the marks.
  for (const Ref<QELBuilding>& building : scene->GetBuildingList()) {
    if (!building->Dirty()) continue;
    mUpload.WhenRefused({building, [building = building.get()] { building->Dirty(true); }});
  }
  const auto layout = layouts->SaveToString(false, mIsPlayer);
  JsonList changed = layout ? *layout->get("map").list() : JsonList();
  // Empty entries are dropped before the list is tested: if all of them are empty, "build_list" is
  // not written.
  std::erase_if(changed, [](const JsonValue& entry) { return entry.isNone(); });
  addList("build_list", std::move(changed));
}

// The shield comes first because it has to be told even when there are no shop items.
void PlayerChanges::takeShop() {
  take(mOwner->NeedUpdateShieldEndTime, "timestamp", mOwner->GetShieldTime());
  const auto& items = PlayerManager::instance()->items;
  if (!items) return;
  JsonList bought;
  for (const auto& item : *items) {
    // This mark is a number: above 0 the item is still to be told, and taking it sets -1. A
    // refusal sets it to 1 again.
    if (item->isDirty <= 0) continue;
    item->isDirty = -1;
    mUpload.WhenRefused({item, [item = item.get()] { item->isDirty = 1; }});
    bought.push_back(int(item->objectID));
  }
  addList("item_list", std::move(bought));
}

void PlayerChanges::takeRecord() {
  takeAmounts();
  takeLevels();
  takeHeroes();
}

// One mark covers both names, so they travel together. Gems and arena coins are taken for the
// player alone; an opponent's marks for them stay as they are.
void PlayerChanges::takeAmounts() {
  PlayerData& own = *mOwner;
  if (claim(mOwner, own.NeedUpdateNickName)) {
    add("role_name", own.roleName);
    add("nickname", own.GetNickName());
  }
  if (mIsPlayer) {
    takeGems();
    take(own.NeedUpdateArenaCoin, "arena_coin", own.GetArenaCoin());
  }
  // Food travels under the key "oil".
  take(own.NeedUpdateFood, "oil", own.GetFood());
  take(own.NeedUpdateGold, "gold", own.GetGold());
  take(own.NeedUpdateIron, "iron", own.GetIron());
  take(own.NeedUpdateExp, "exp", own.GetExp());
  take(own.NeedUpdateAcheivePoint, "achieve_point", own.GetAcheivePoint());
}

// Gems are sent as a difference, not as a total like the other amounts. With a difference of 0 the
// mark is cleared and nothing is sent.
void PlayerChanges::takeGems() {
  const int spent = mOwner->GetAddGem();
  if (!std::exchange(mOwner->NeedUpdateGem, false) || spent == 0) return;
  add("gem", spent);
  mOwner->SetCheckGem();
  // A refusal has to bring back the difference, not just a mark. With a check value of 70, nothing
  // else under way and 30 sent, InitGem gets 100 and AddGem then gets -30. The check value and the
  // gems under way are read when the refusal comes, so they include what has happened since.
  mUpload.WhenRefused({mOwner, [owner = mOwner.get(), spent] {
                         owner->InitGem(owner->GetCheckGem() + KnownAmounts::gemsUnderWay(*owner) +
                                        spent);
                         owner->AddGem(-spent);
                       }});
}

// One mark stands for the levels of both troops and magic, so a change in either sends both lists.
void PlayerChanges::takeLevels() {
  PlayerData& own = *mOwner;
  take(own.NeedUpdateCastleStatus, "castle", own.GetCastleStatus());
  if (claim(mOwner, own.NeedUpdateSoldierLevel)) {
    std::vector<std::string> levels;
    // The place in the text tells the troop, counted from AID_Footman, so no level may be left
    // out: levels 2, 1 and 3 give "2;1;3".
    for (int i = 0; i < PlayerData::SoliderTypeCount; ++i) {
      levels.push_back(std::to_string(own.GetSoldierLevel(AID_Footman + i)));
    }
    add("solider_levels", text::join(levels, ";"));
    add("magic_levels",
        VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(own.MagicLevels()));
  }
  take(own.NeedUpdateNatureUpdateTime, "obstacle_update_ts", text::number(own.GetNatureTime()));
  take(own.NeedUpdateTownCenterLevel, "town", std::to_string(own.GetTownCenterLevel()));
  take(own.NeedUpdateTutorial, "tutorial", std::to_string(own.GetTutorial()));
}

// A hero with any change is sent with all the values below, while unchanged heroes are left out.
// Note that "recover_start_time" carries recoverEndTime.
void PlayerChanges::takeHeroes() {
  PlayerData& own = *mOwner;
  JsonList heroes;
  for (const auto& [id, hero] : own.heroDict) {
    if (!hero->IsDirty()) continue;
    hero->IsDirty(false);
    mUpload.WhenRefused({hero, [hero = hero.get()] { hero->IsDirty(true); }});
    heroes.push_back(JsonMap{{"hero_id", hero->objectID},
                             {"level", hero->level},
                             {"slot_index", hero->slotIndex},
                             {"hp", hero->hp},
                             {"exp", hero->exp},
                             {"recover_start_time", hero->recoverEndTime},
                             {"position", hero->defencePos},
                             {"star", hero->star}});
  }
  addList("hero_list", std::move(heroes));
  take(own.NeedUpdateVaultCapacity, "vault_capacity", own.GetVaultCapacity());
  take(own.NeedUpdateArchLevel, "honor_town", own.GetArchLevel());
  takeCastle();
  take(own.NeedUpdateHeroExtraHp, "hero_extra_hp", own.GetHeroExtraHp());
}

// The mark belongs to the reinforcements and not to the player, so they are the holder for the
// undo step.
void PlayerChanges::takeCastle() {
  const auto& castle = mOwner->reinforcements;
  if (!claim(castle, castle->IsDirty)) return;
  // An empty castle is told too.
  add("castle_soldiers",
      VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(castle->militaryList));
}

// A null queue means that there is nothing to upload, and then no undo step is registered either.
void PlayerChanges::takeTraining() {
  const auto& training = IntegratedTrainingManager::Instance()->Data();
  const auto queue = training ? training->UploadServerHastable() : nullptr;
  if (!queue) return;
  mUpload.WhenRefused({training, [training = training.get()] { training->IsDirty(true); }});
  add("trainingQueue", queue);
}

// The log is written even when it is empty, which makes any() true. A caller that wants to know of
// other changes has to ask any() before this.
void PlayerChanges::takeActions() {
  const auto log = Sns::InstructionManager::Instance();
  add("instructions", log->Instructions());
  mUpload.WhenRefused(log->TakeAll());
}

// Until the tutorials are released their missions keep their marks and nothing is sent.
void PlayerChanges::takeTutorial() {
  const auto& tutorials = *QelTut::QelTutorialManager::Instance();
  if (!tutorials.IsReleased()) return;
  JsonList changed;
  for (const auto& mission : tutorials.Data()->uploadMissions()) {
    mission->IsDirty(false);
    mUpload.WhenRefused({mission, [mission = mission.get()] { mission->IsDirty(true); }});
    changed.push_back(VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(mission));
  }
  addList("tutorial_data", std::move(changed));
}

void PlayerChanges::takeMissions() {
  const PlayerManager& manager = *PlayerManager::instance();
  takeAchievements("mission_list", manager.achievements);
  takeAchievements("newer_mission_list", manager.recAchievements);
  // The index goes along only when the map has the list it belongs to; takeAchievements leaves
  // that key out if nothing has changed.
  if (mMap.contains("newer_mission_list")) add("cur_index", manager.curRecAchieveIndex);
}

// Each achievement is claimed by itself, so a refusal marks just those that were in this upload.
void PlayerChanges::takeAchievements(const char* key, const PlayerManager::Achievements& all) {
  JsonList changed;
  for (const auto& [id, achievement] : all) {
    if (!claim(achievement, achievement->isDirty)) continue;
    changed.push_back(JsonMap{{"id", achievement->Id},
                              {"value", achievement->CurrentValue},
                              {"compelete_lv", achievement->CompletedStep}});
  }
  addList(key, std::move(changed));
}
