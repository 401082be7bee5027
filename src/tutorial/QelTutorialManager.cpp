/*
 * Passes events of the game on to the mission data, and carries claims to the backend and their
 * results back. Each forwarding method first asks IsReleased, so calls before the data has arrived
 * do nothing. InitTutorials replays what the player already has, research levels and challenges,
 * through the same methods that report new events, so it belongs after the data is loaded.
 */
#include "tutorial/QelTutorialManager.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "config/core/GameplayConfManager.h"
#include "engine/script/ScriptFunction.h"
#include "game/AtHand.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/ServerResData.h"
#include "game/scenes/QELCamera.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "modes/campaign/SinglePlayData.h"
#include "net/requests/AskBackend.h"
#include "tutorial/QelPickMissionEvent.h"
#include "tutorial/QelTutorialConfManager.h"
#include "tutorial/QelTutorialData.h"

namespace QelTut {

DESCRIBE(QelTutorialManager, Object) { FUNCTIONS(Instance, LuaLoadTutorialData); }

bool QelTutorialManager::IsReleased() const {
  // The test of mData comes first, and the forwarding methods rely on it: they use mData without a
  // test of their own.
  return mData && Conf::GameplayConfManager::Instance()->GetConfField(CReleasedKey) > 0;
}

void QelTutorialManager::LoadTutorialData(const std::shared_ptr<QelTutorialData>& dt,
                                          const DataDlg& dlg) {
  mData = dt;
  mDlg = dlg;
}

void QelTutorialManager::LuaLoadTutorialData(const std::shared_ptr<ScriptFunction>& func) {
  mFunc = func;
}

void QelTutorialManager::SetActiveMissions() {
  if (IsReleased()) mData->SetActiveMissions();
}

void QelTutorialManager::InitTutorials() {
  InitArmyLevels();
  InitChallenges();
}

void QelTutorialManager::InitArmyLevels() {
  if (!IsReleased()) return;
  for (int troop = firstTroop; troop <= lastTroop; ++troop) InitArmyLevel(troop);
  // Both ranges include their last id, so a new troop or spell is covered only if its id lies
  // between the ends.
  for (int spell = TMID_MagicLighting; spell <= TMID_MagicEarthquake; ++spell) {
    InitArmyLevel(spell);
  }
}

void QelTutorialManager::InitArmyLevel(int aid) {
  // Missions compare aid with their own target, so a level that no mission asks for has no effect.
  SetResearchMission(aid, player().GetSoldierLevel(aid));
}

void QelTutorialManager::InitChallenges() {
  const auto& records = PlayerManager::instance()->singleData;
  if (!IsReleased() || !records) return;
  // An entry in the records is enough to complete the missions of its challenge; nothing else in
  // it is looked at.
  for (const auto& level : records->level_data) mData->SetPveMission(level->challenge_id);
}

std::string QelTutorialManager::GetTutorialCategory(const std::string& id) {
  const auto row = QelTutorialConfManager::Instance()->GetConf(id);
  if (!row) return "";
  if (int(row->Categorys().size()) < cMixedNum) return row->category;
  // With a complete_val of 3, two buildings give "Build" and the third turns it to "Upgrade".
  // Buildings count here at any level, unlike in GetBuildLevelCount.
  return enumText(GetBuildCount(row->TargetId()) < row->complete_val ? TutCategory::Build
                                                                     : TutCategory::Upgrade);
}

int QelTutorialManager::GetBuildCount(int bid) {
  return int(QELCamera::instance()->buildSceneManager()->GetBuilding(bid).size());
}

int QelTutorialManager::GetBuildLevelCount(int bid, int lv) {
  const auto buildings = QELCamera::instance()->buildSceneManager()->GetBuilding(bid);
  return int(std::ranges::count_if(
      buildings, [lv](const Ref<QELObject>& object) { return object && object->level() >= lv; }));
}

void QelTutorialManager::SetBuildingMission(int bid, int lv) {
  if (IsReleased()) mData->SetBuildingMission(bid, lv);
}

void QelTutorialManager::SetTrainMission(int space) {
  if (IsReleased()) mData->SetTrainMission(space);
}

void QelTutorialManager::SetTutPveMission() {
  if (IsReleased()) mData->SetTutBattleMission(enumText(TutCategory::TutPVE));
}

void QelTutorialManager::SetPveMission(const std::string& challengeId) {
  if (IsReleased()) mData->SetPveMission(challengeId);
}

void QelTutorialManager::SetTutPvpMission() {
  if (IsReleased()) mData->SetTutBattleMission(enumText(TutCategory::TutPVP));
}

void QelTutorialManager::SetPvpMission(int score) {
  if (IsReleased()) mData->SetPvpMission(score);
}

void QelTutorialManager::SetResearchMission(int aid, int slv) {
  if (IsReleased()) mData->SetResearchMission(aid, slv);
}

void QelTutorialManager::PickMision(const std::shared_ptr<QelMissionData>& dt) {
  const auto request = std::make_shared<QelPickMissionEvent>();
  // Only the id is sent. The mission stays unclaimed here until the reply comes, and a refusal
  // arrives at the same handler.
  request->SetData(dt->id);
  askBackendForAnyAnswer(this, request,
                         [this](const auto& answered) { OnPickMissionReceived(*answered); });
}

void QelTutorialManager::OnPickMissionReceived(QelPickMissionEvent& answered) {
  const auto reply = answered.Data();
  if (!reply || !mData) return;
  if (reply->code != 0) {
    tellRefusal("", reply->code);
    const auto& mission = reply->mission;
    // After a refusal the backend's view of the mission replaces the local one, unless the mission
    // is already claimed here, which SetMission leaves alone.
    if (mission) mData->SetMission(mission->id, mission->progress, mission->is_picked);
    return;
  }
  // Marking the claim also rebuilds the active list. What the player gains is taken from the
  // reply, not worked out from the rewards in the row.
  if (reply->mission) mData->SetPickMission(reply->mission->id);
  if (reply->res) player().SyncServerData(*reply->res);
  for (const auto& item : reply->items) ItemDataManager::Instance()->setRecvItem(item);
}

void QelTutorialManager::OnTutorialDataReceived(QelGetTutorialDataEvent& answered) {
  // On an error the former data stays, which may be none. Both listeners are told in either case,
  // so they must expect a null. LoadTutorialData has to come before this, as it supplies mDlg.
  if (answered.CodeErr() == 0) mData = answered.Data();
  mDlg(mData);
  if (mFunc) mFunc->call({Value::from(mData)});
}

}  // namespace QelTut
