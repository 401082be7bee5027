#include "tutorial/QelTutorialManager.h"

#include "config/core/GameplayConfManager.h"
#include "engine/script/ScriptFunction.h"
#include "tutorial/QelTutorialData.h"

namespace QelTut {

DESCRIBE(QelTutorialManager, Object) {
  PROPERTIES(Data, IsReleased);
  FUNCTIONS(Instance, LoadTutorialData, LuaLoadTutorialData, SetActiveMissions, InitTutorials,
            InitArmyLevels, InitArmyLevel, InitChallenges, GetTutorialCategory, GetBuildCount,
            GetBuildLevelCount, SetBuildingMission, SetTrainMission, SetTutPveMission,
            SetPveMission, SetTutPvpMission, SetPvpMission, SetResearchMission, PickMision);
}

bool QelTutorialManager::IsReleased() const {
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
  if (IsReleased()) NOT_BUILT();
}

void QelTutorialManager::InitTutorials() { NOT_BUILT(); }

void QelTutorialManager::InitArmyLevels() { NOT_BUILT(); }

void QelTutorialManager::InitArmyLevel(int /*aid*/) { NOT_BUILT(); }

void QelTutorialManager::InitChallenges() { NOT_BUILT(); }

std::string QelTutorialManager::GetTutorialCategory(const std::string& /*id*/) { NOT_BUILT(); }

int QelTutorialManager::GetBuildCount(int /*bid*/) { NOT_BUILT(); }

int QelTutorialManager::GetBuildLevelCount(int /*bid*/, int /*lv*/) { NOT_BUILT(); }

void QelTutorialManager::SetBuildingMission(int /*bid*/, int /*lv*/) {
  if (IsReleased()) NOT_BUILT();
}

void QelTutorialManager::SetTrainMission(int /*space*/) {
  if (IsReleased()) NOT_BUILT();
}

void QelTutorialManager::SetTutPveMission() {
  if (IsReleased()) NOT_BUILT();
}

void QelTutorialManager::SetPveMission(const std::string& /*challengeId*/) {
  if (IsReleased()) NOT_BUILT();
}

void QelTutorialManager::SetTutPvpMission() {
  if (IsReleased()) NOT_BUILT();
}

void QelTutorialManager::SetPvpMission(int /*score*/) {
  if (IsReleased()) NOT_BUILT();
}

void QelTutorialManager::SetResearchMission(int /*aid*/, int /*slv*/) {
  if (IsReleased()) NOT_BUILT();
}

void QelTutorialManager::PickMision(const std::shared_ptr<QelMissionData>& /*dt*/) { NOT_BUILT(); }

void QelTutorialManager::OnPickMissionReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void QelTutorialManager::OnTutorialDataReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

}  // namespace QelTut
