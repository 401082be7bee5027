/*
 * Describes the singleton behind the war screens' calendar lookups and data loads. Each Load
 * method takes a callback, whose type varies with the data, and the three event receivers all
 * accept the generic ZVSnsEvent. The calendar state getters hand out shared pointers, so a
 * caller's copy keeps that state alive by itself.
 */
#include "alliance/EWarDataManager.h"

namespace EWar {

DESCRIBE(EWarDataManager) {}

std::shared_ptr<EWarData::CalendarState> EWarDataManager::ActiveCalendar() const { NOT_BUILT(); }

std::shared_ptr<EWarData::CalendarState> EWarDataManager::NextCalendar() const { NOT_BUILT(); }

int EWarDataManager::NextCalendarTime() const { NOT_BUILT(); }

std::shared_ptr<EWarData::CalendarState> EWarDataManager::NextCalendarState(
    const std::string& /*state*/) const {
  NOT_BUILT();
}

void EWarDataManager::SetSignIn() { NOT_BUILT(); }

void EWarDataManager::LoadUsrEWarCalendarData(const Action& /*callback*/) { NOT_BUILT(); }

// The callback comes first here and in LoadEWarStatisticsData, but after the target in
// LoadMapViewData and LoadBattleData.
void EWarDataManager::LoadUnionHistoryData(const Action& /*callback*/,
                                           const std::string& /*union_id*/) {
  NOT_BUILT();
}

void EWarDataManager::LoadEWarStatisticsData(const StatisticsDlg& /*callback*/,
                                             const std::string& /*page*/, int /*idx*/) {
  NOT_BUILT();
}

void EWarDataManager::LoadEWarFreeData(const FreeDlg& /*callback*/) { NOT_BUILT(); }

void EWarDataManager::LoadMapViewData(const std::string& /*tgtUid*/,
                                      const MapViewDlg& /*callback*/) {
  NOT_BUILT();
}

void EWarDataManager::LoadBattleData(const std::shared_ptr<EWarData::EWarMemberData>& /*dt*/,
                                     const BattleDlg& /*callback*/, bool /*isFriend*/) {
  NOT_BUILT();
}

void EWarDataManager::OnSnsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

// Has the same signature as OnSnsReceived and OnBattleReceived, so binding the wrong receiver to
// an event compiles without complaint.
void EWarDataManager::OnMapViewReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void EWarDataManager::OnBattleReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

}  // namespace EWar
