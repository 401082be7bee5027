#include "tutorial/QelTutorialData.h"

namespace QelTut {

DESCRIBE(QelMissionData) { FIELDS(id, progress, is_picked); }

std::shared_ptr<QelTutorialConf> QelMissionData::Conf() const { NOT_BUILT(); }

bool QelMissionData::IsCompleted() const { NOT_BUILT(); }

const std::shared_ptr<Gof::QelObserverProxy>& QelMissionData::Observer() { NOT_BUILT(); }

void QelMissionData::Notify() { NOT_BUILT(); }

DESCRIBE(IMissionDataObserver) {}

DESCRIBE(QelTutorialData) { FIELDS(missions); }

QelTutorialData::Mission QelTutorialData::SetMission(const std::string& /*id*/, int /*progress*/,
                                                     int /*picked*/) {
  NOT_BUILT();
}

QelTutorialData::Mission QelTutorialData::SetPickMission(const std::string& /*id*/) { NOT_BUILT(); }

QelTutorialData::Mission QelTutorialData::FindMission(const std::string& /*id*/) { NOT_BUILT(); }

QelTutorialData::Mission QelTutorialData::FindAndNewMission(const std::string& /*id*/) {
  NOT_BUILT();
}

const std::vector<QelTutorialData::Mission>& QelTutorialData::ActiveMissions() { NOT_BUILT(); }

void QelTutorialData::SetActiveMissions() { NOT_BUILT(); }

std::vector<QelTutorialData::Mission> QelTutorialData::uploadMissions() { NOT_BUILT(); }

bool QelTutorialData::IsPreMissionsPicked(const QelMissionData& /*mission*/) { NOT_BUILT(); }

bool QelTutorialData::IsPreMissionsPicked(const QelTutorialConf& /*row*/) { NOT_BUILT(); }

void QelTutorialData::CheckBuildOrUpgradeMisssion(const Mission& /*dt*/) { NOT_BUILT(); }

void QelTutorialData::CheckTrainMission(const Mission& /*dt*/) { NOT_BUILT(); }

void QelTutorialData::SetBuildingMission(int /*bid*/, int /*lv*/) { NOT_BUILT(); }

void QelTutorialData::SetTrainMission(int /*space*/) { NOT_BUILT(); }

void QelTutorialData::SetTutBattleMission(const std::string& /*btl*/) { NOT_BUILT(); }

void QelTutorialData::SetPveMission(const std::string& /*challengeId*/) { NOT_BUILT(); }

void QelTutorialData::SetPvpMission(int /*score*/) { NOT_BUILT(); }

void QelTutorialData::SetResearchMission(int /*aid*/, int /*slv*/) { NOT_BUILT(); }

const std::shared_ptr<Gof::QelObserverProxy>& QelTutorialData::Observer() { NOT_BUILT(); }

void QelTutorialData::Notify() { NOT_BUILT(); }

void QelTutorialData::AddMissionDataObserver(IMissionDataObserver* /*obv*/) { NOT_BUILT(); }

void QelTutorialData::RemoveMissionDataObserver(IMissionDataObserver* /*obv*/) { NOT_BUILT(); }

void QelTutorialData::OnMissionDataChanged(const Mission& /*mission*/) { NOT_BUILT(); }

void QelTutorialData::CheckActiveMissions(const std::vector<Mission>& /*list*/) { NOT_BUILT(); }

void QelTutorialData::SortActionMission(std::vector<Mission>& /*list*/) { NOT_BUILT(); }

}  // namespace QelTut
