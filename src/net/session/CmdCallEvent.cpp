#include "net/session/CmdCallEvent.h"

#include "api/base/SetAndDeleteBuildDatas.h"
#include "base/training/IntegratedTrainingData.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "battle_session/scenes/ReinforceArmy.h"
#include "boot/login/UpdateCompatUtility.h"
#include "config/core/GameplayConfManager.h"
#include "config/items/QELItemConf.h"
#include "core/json/JsonDataReflector.h"
#include "game/AtHand.h"
#include "game/layouts/QELDataManager.h"
#include "game/objects/ObjectData.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/ZVHeroDataEvent.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/InstructionManager.h"
#include "net/session/SnsGlobal.h"
#include "tutorial/QelTutorialData.h"
#include "tutorial/QelTutorialManager.h"
#include "ui/dialogs/PopupTips.h"
#include "ui/dialogs/ProcessingMask.h"

DESCRIBE(CmdCallEvent, ZVSnsEvent) { CONSTANTS(api_name); }

DESCRIBE(NpcCmdCallEvent, ZVSnsEvent) { CONSTANTS(api_name); }

namespace {


// The changed ones of the player, or all of an opponent that the settings do not call stable.
JsonList buildings(bool isPlayer) {
  QELDataManager* data = QELDataManager::instance();
  if (!data) return {};
  data->ScriptToData(!isPlayer, isPlayer);
  const auto settings =
      Conf::GameplayConfManager::Instance()->GetConfig<SetAndDeleteBuildDatas::StableBuildsConf>();
  JsonList list;
  for (const auto& record : data->UploadBuildData()) {
    if (!isPlayer && settings && settings->IsStable(QELObjectID(record->objectID))) continue;
    if (const auto entry = QELDataManager::DataToJson(*record)) list.push_back(entry);
  }
  return list;
}

JsonList changedItems() {
  JsonList ids;
  const auto& items = PlayerManager::instance()->items;
  if (!items) return ids;
  for (const auto& item : *items) {
    if (item->isDirty <= 0) continue;
    ids.push_back(int(item->objectID));
    item->isDirty = -1;
  }
  return ids;
}

JsonList changedHeroes() {
  JsonList list;
  for (const auto& [id, hero] : player().heroDict) {
    if (!hero->IsDirty()) continue;
    hero->IsDirty(false);
    list.push_back(JsonMap{{"hero_id", hero->objectID},
                           {"level", hero->level},
                           {"slot_index", hero->slotIndex},
                           {"hp", hero->hp},
                           {"exp", hero->exp},
                           {"recover_start_time", hero->recoverEndTime},
                           {"position", hero->defencePos},
                           {"star", hero->star}});
  }
  return list;
}

JsonList changedCastle(PlayerCastleArmy& castle) {
  JsonList list;
  if (!castle.IsDirty) return list;
  castle.IsDirty = false;
  for (const auto& army : castle.militaryList) {
    list.push_back(
        JsonMap{{"avatar_id", army->avatar_id}, {"level", army->level}, {"num", army->num}});
  }
  return list;
}

std::string soldierLevels() {
  std::vector<std::string> levels;
  for (int i = 0; i < PlayerData::SoliderTypeCount; ++i) {
    levels.push_back(std::to_string(player().GetSoldierLevel(AID_Footman + i)));
  }
  return text::join(levels, ";");
}

JsonList changedMissions() {
  JsonList list;
  if (Conf::GameplayConfManager::Instance()->GetConfField("HasNewTutorial") <= 0) return list;
  const auto& tutorial = QelTut::QelTutorialManager::Instance()->Data();
  if (!tutorial) return list;
  for (const auto& mission : tutorial->uploadMissions()) {
    mission->IsDirty(false);
    list.push_back(VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(mission));
  }
  return list;
}

JsonList changedAchievements(const PlayerManager::Achievements& achievements) {
  JsonList list;
  for (const auto& [id, achievement] : achievements) {
    if (!achievement->isDirty) continue;
    achievement->isDirty = false;
    list.push_back(JsonMap{{"id", achievement->Id},
                           {"compelete_lv", achievement->CompletedStep},
                           {"value", achievement->CurrentValue}});
  }
  return list;
}

// Fills a request and remembers whether anything had changed.
class Changes {
 public:
  explicit Changes(ZVSnsEvent& request) : request_(request) {}

  void add(const char* key, const Value& value) {
    request_.SetJsonData(key, value);
    any_ = true;
  }
  void addList(const char* key, JsonList list) {
    if (!list.empty()) add(key, std::move(list));
  }
  void addFlagged(bool& flag, const char* key, const Value& value) {
    if (std::exchange(flag, false)) add(key, value);
  }
  bool any() const { return any_; }

  // Collecting a part clears its marks. One that fails must not take those before it along.
  template <class Part>
  void collect(const Part& part) {
    guarded("collecting changes for the upload", [&] { part(*this); });
  }

 private:
  ZVSnsEvent& request_;
  bool any_ = false;
};

void addBuildings(Changes& changes) {
  JsonList removed;
  for (const int id : std::exchange(player().deleteBuildingList, {})) removed.push_back(id);
  changes.addList("build_ids", std::move(removed));
  changes.addList("build_list", buildings(true));
}

void addItems(Changes& changes) {
  PlayerData& own = player();
  changes.addFlagged(own.NeedUpdateShieldEndTime, "timestamp", own.GetShieldTime());
  changes.addList("item_list", changedItems());
}

void addAmounts(Changes& changes) {
  PlayerData& own = player();
  if (std::exchange(own.NeedUpdateNickName, false)) {
    changes.add("role_name", own.roleName);
    changes.add("nickname", own.GetNickName());
  }
  if (std::exchange(own.NeedUpdateGem, false) && own.GetAddGem() != 0) {
    changes.add("gem", own.GetAddGem());
    own.SetCheckGem();
  }
  changes.addFlagged(own.NeedUpdateArenaCoin, "arena_coin", own.GetArenaCoin());
  changes.addFlagged(own.NeedUpdateFood, "oil", own.GetFood());
  changes.addFlagged(own.NeedUpdateGold, "gold", own.GetGold());
  changes.addFlagged(own.NeedUpdateIron, "iron", own.GetIron());
  changes.addFlagged(own.NeedUpdateExp, "exp", own.GetExp());
  changes.addFlagged(own.NeedUpdateAcheivePoint, "achieve_point", own.GetAcheivePoint());
}

void addLevels(Changes& changes) {
  PlayerData& own = player();
  changes.addFlagged(own.NeedUpdateCastleStatus, "castle", own.GetCastleStatus());
  if (std::exchange(own.NeedUpdateSoldierLevel, false)) {
    changes.add("solider_levels", soldierLevels());
    changes.add("magic_levels", VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(
                                    own.MagicLevels()));
  }
  changes.addFlagged(own.NeedUpdateNatureUpdateTime, "obstacle_update_ts",
                     text::number(own.GetNatureTime()));
  changes.addFlagged(own.NeedUpdateTownCenterLevel, "town",
                     std::to_string(own.GetTownCenterLevel()));
  changes.addFlagged(own.NeedUpdateTutorial, "tutorial", std::to_string(own.GetTutorial()));
}

void addForces(Changes& changes) {
  PlayerData& own = player();
  changes.addList("hero_list", changedHeroes());
  changes.addFlagged(own.NeedUpdateVaultCapacity, "vault_capacity", own.GetVaultCapacity());
  changes.addFlagged(own.NeedUpdateArchLevel, "honor_town", own.GetArchLevel());
  if (own.reinforcements->IsDirty) {  // an empty castle is told too
    changes.add("castle_soldiers", changedCastle(*own.reinforcements));
  }
  changes.addFlagged(own.NeedUpdateHeroExtraHp, "hero_extra_hp", own.GetHeroExtraHp());
}

void addTraining(Changes& changes) {
  const auto& training = IntegratedTrainingManager::Instance()->Data();
  const auto queue = training ? training->UploadServerHastable() : nullptr;
  if (queue) changes.add("trainingQueue", queue);
}

void addSender(ZVSnsEvent& request, const PlayerData& owner) {
  request.SetJsonData("client", "1");
  request.SetJsonData("uid", owner.GUID);
  request.SetJsonData("ct", SnsGlobal::instance()->GetIntServerTime());
}

}  // namespace

bool CmdCallEvent::setData() {
  addJsonData("api_name", api_name);
  addSender(*this, player());
  Changes changes(*this);
  for (const auto part : {addBuildings, addItems, addAmounts, addLevels, addForces, addTraining}) {
    changes.collect(part);
  }
  if (changes.any()) {
    const auto log = Sns::InstructionManager::Instance();
    addJsonData("instructions", log->Instructions());
    log->Clear();
  }
  changes.collect([](Changes& all) { all.addList("tutorial_data", changedMissions()); });
  return changes.any();
}

bool CmdCallEvent::setDataDurTutorial() {
  if (!std::exchange(player().NeedUpdateTutorial, false)) return false;
  addJsonData("api_name", api_name);
  addJsonData("tutorial", player().GetTutorial());
  return true;
}

bool CmdCallEvent::AddMissionFields() {
  const PlayerManager* manager = PlayerManager::instance();
  Changes changes(*this);
  changes.addList("mission_list", changedAchievements(manager->achievements));
  JsonList recommended = changedAchievements(manager->recAchievements);
  if (!recommended.empty()) {
    changes.add("newer_mission_list", std::move(recommended));
    changes.add("cur_index", manager->curRecAchieveIndex);
  }
  return changes.any();
}

bool CmdCallEvent::getData() {
  const JsonMap reply = RecvData() ? *RecvData() : JsonMap();
  SnsGlobal* global = SnsGlobal::instance();
  if (reply.contains("code") && jsToInt(reply.get("code")) == -1) {
    global->MessageNeedReset(-10000, -10000);
    return false;
  }
  PlayerData& own = player();
  const JsonValue* gem = reply.find("gem");
  const JsonValue items = reply.get("item");
  for (const JsonValue& item : items.list() ? *items.list() : JsonList()) {
    const int id = jsToInt(item);
    if (id < IID_SHIELD_4Hours || id > IID_SHIELD_WEEK) continue;
    global->popupTips->PushTip(Conf::LangMappingKeys::GetString("IRT_CHK_SUCCESS"), Color{0, 1, 0});
    if (gem) own.InitGem(jsToInt(*gem));
    if (ProcessingMask::IsActive()) ProcessingMask::Hide();
  }
  own.WaitUpdateShieldEndTimeUI = false;

  bool confirmed = false;
  if (ProcessingMask::IsActive() && gem) {
    confirmed = jsToInt(*gem) >= own.GetCheckGem();
    if (confirmed) {
      own.InitGem(jsToInt(*gem));
    } else {
      global->MessageNeedReset(3001, 3001);
    }
  }
  UpdateCompatUtility::UpdateCompatBundleVersion();
  return confirmed;
}

std::shared_ptr<QuvData::ServerHeroSoulData> CmdCallEvent::HeroSoulData() {
  return VqJson::JsonDataReflector::Instance()
      ->getCustomObjectFromJsonData<QuvData::ServerHeroSoulData>(RecvData());
}

bool NpcCmdCallEvent::setData() {
  const auto& opponent = PlayerManager::instance()->Opponent;
  addJsonData("api_name", api_name);
  addSender(*this, *opponent);
  Changes changes(*this);
  changes.addList("build_list", buildings(false));
  if (opponent->reinforcements->IsDirty) {
    changes.add("castle_soldiers", changedCastle(*opponent->reinforcements));
  }
  return true;
}
