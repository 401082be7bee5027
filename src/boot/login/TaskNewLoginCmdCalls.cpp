#include "boot/login/TaskNewLoginCmdCalls.h"

#include "alliance/guild/QelJoinUnionManager.h"
#include "alliance/ladder/LadderConfgData.h"
#include "api/items/SendGetEquipsEvent.h"
#include "api/player/GetAllMissionsEvent.h"
#include "api/player/GetRoleVatEvent.h"
#include "api/player/SendGetProfileEvent.h"
#include "base/nature/TombstoneData.h"
#include "base/resources/ProductiveManager.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "base/training/IntegratedTrainingData.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "game/objects/AccelerateData.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/ItemDataManager.h"
#include "modes/alliance_challenges/GetChallengeData.h"
#include "modes/campaign/RequestAllData.h"
#include "modes/campaign/SinglePlayData.h"
#include "net/requests/AskBackend.h"
#include "net/session/NewLoginCmdCallsEvent.h"
#include "net/session/SnsGlobal.h"
#include "pets/collection/PetManager.h"
#include "tutorial/QelTutorialData.h"
#include "tutorial/QelTutorialManager.h"

DESCRIBE(TaskNewLoginCmdCalls, LoginTask) {}

void TaskNewLoginCmdCalls::StartTask(const OnTaskFinish& callback) {
  LoginTask::StartTask(callback);
  const auto evt = std::make_shared<NewLoginCmdCallsEvent>();
  evt->SetCmdCallsData();
  askInBackgroundFor(evt, {std::static_pointer_cast<TaskNewLoginCmdCalls>(shared_from_this()),
                           &TaskNewLoginCmdCalls::OnReceived});
}

// Whatever is built, trained or healed has an end by the server's clock.
static bool knowsTime() {
  constexpr double longAgo = 1e9;  // seconds since 1970
  if (SnsGlobal::instance()->GetServerTime() > longAgo) return true;
  Log::error("the server has not told its time");
  return false;
}

// An answer that tells an error, or too little, would leave the player with an empty base.
void TaskNewLoginCmdCalls::OnReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto reply = std::dynamic_pointer_cast<NewLoginCmdCallsEvent>(evt);
  const bool usable = knowsTime() && reply && reply->CodeErr() == 0 &&
                      GetRoleVatEvent::IsWholeRecord(reply->GetRoleVar());
  mFailed = !usable || !guarded("taking over the player's data", [&] { Apply(*reply); });
  TaskFinished();
}

static void ApplyProfile(const SendGetProfileEvent_GetProfileData& profile, PlayerData& player) {
  if (profile.code != 0) return;
  player.avatar = profile.avatar;
  player.avatar_frame = profile.avatar_frame;
  player.avatar_title = profile.avatar_title;
  player.str_avatar_title = profile.title;
  player.is_name_changed = profile.is_name_changed;
}

// In this order: later parts refer to what earlier ones have brought.
void TaskNewLoginCmdCalls::Apply(NewLoginCmdCallsEvent& evt) {
  PlayerManager& manager = *PlayerManager::instance();
  PlayerData& player = *manager.Player;
  ItemDataManager::Instance()->OnLoginItemDataReceived(evt.GetItems());
  GetRoleVatEvent::SetServerRoleVarData(evt.GetRoleVar(), true);
  if (!player.getItems) {
    player.getItems = ItemDataManager::Instance()->SelfData();
    player.SetDataWeekRelationships();
  }
  ProductiveManager::Instance()->OnLoginAccBuildingDataReceived(evt.GetAccBuildings());
  manager.mLadderCfg = evt.GetUpwardConfig();
  if (manager.mLadderCfg) manager.mLadderCfg->Sort();

  const std::shared_ptr<JsonMap> challenge = evt.GetUserChallenge();
  const JsonValue* const code = challenge ? challenge->find("code") : nullptr;
  EmpireChallengeEvents::GetChallengeData::SetChallengeResponse(
      false, code ? ZVSnsEvent::jsToInt(*code) : -1, challenge);
  GetAllMissionsEvent::SetMissionDatas(evt.GetAchievements());
  GetAllNewerMissionsEvent::SetNewerMissionDatas(evt.GetMissions());
  manager.singleData = SinglePlayEvents::RequestAllData::ParseSinglePlayData(
      manager.singleData, evt.GetSinglePlayData());
  if (const auto equips = evt.GetEquips()) {
    BlessingItemManager::Instance()->OnBlessingItemReceived(*equips);
  }
  if (const auto profile = evt.GetProfile()) ApplyProfile(*profile, player);
  manager.SetVipShops(evt.GetShops());
  IntegratedTrainingManager::Instance()->LoadTrainingData(evt.GetTrainingData());
  QelTut::QelTutorialManager::Instance()->LoadTutorialData(evt.TutorialData(), nullptr);
  QelTut::QelJoinUnionManager::Instance()->SetHelpStatus(evt.HelpData());
  QelPet::PetManager* const pets = QelPet::PetManager::Instance();
  if (evt.LuaRecvData()) pets->SetNormalRoleVarPetData(*evt.LuaRecvData(), true);
  if (const auto dungeon = evt.GetPetSinglePlayData()) pets->SetSingleDungeonData(*dungeon);
  QuvData::ZVGlobalDataManager::Instance()->SetTombstone(evt.Tombstone());
  QuvData::SkinDataManager::Instance()->SetPlayerSkinData(evt.LuaRecvData());
}
