/*
 * Groups SnsGlobal's status updates, feedback reports, banned-string checks and conversions from
 * server data to local formats. The checks and conversions are const and take const references, so
 * they leave both the object and the input as they were.
 */
#include "net/SnsGlobal.h"

void SnsGlobal::SetPlayerOfflineStatus() { NOT_BUILT(); }

void SnsGlobal::SetOpponentBattleEndStatus() { NOT_BUILT(); }

void SnsGlobal::SetOpponentShield(int /*time*/) { NOT_BUILT(); }

void SnsGlobal::SetPlayerShield(int /*time*/) { NOT_BUILT(); }

void SnsGlobal::ClearPlayerShield() { NOT_BUILT(); }

void SnsGlobal::SetOpponentRoleVar() { NOT_BUILT(); }

void SnsGlobal::UpdataMissionStatus() { NOT_BUILT(); }

void SnsGlobal::UpdataNewerMissionStatus() { NOT_BUILT(); }

void SnsGlobal::UpdateItemStatus() { NOT_BUILT(); }

void SnsGlobal::InitFeedBack() { NOT_BUILT(); }

void SnsGlobal::GetReports() { NOT_BUILT(); }

// Three strings follow the type in the order feedback, deviceID, nickName; a mix-up among them
// isn't caught at compile time.
void SnsGlobal::SendReport(int /*type*/, const std::string& /*feedback*/,
                           const std::string& /*deviceID*/, const std::string& /*nickName*/) {
  NOT_BUILT();
}

int SnsGlobal::GetUnreadReportNum() const { NOT_BUILT(); }

// Gives a yes-or-no answer, while CheckBanString returns a string for the same input type.
bool SnsGlobal::ContainsBanString(const std::string& /*input*/) const { NOT_BUILT(); }

std::string SnsGlobal::CheckBanString(const std::string& /*input*/) const { NOT_BUILT(); }

// The four ToLocal converters share one signature, JsonMap in and a new JsonMap out, so nothing
// but the name guards against using the wrong one.
JsonMap SnsGlobal::ToLocalBuildFormat(const JsonMap& /*serverFormat*/) const { NOT_BUILT(); }

JsonMap SnsGlobal::ToLocalBattleResultFormat(const JsonMap& /*serverFormat*/) const { NOT_BUILT(); }

JsonMap SnsGlobal::ToLocalBattleLogFormat(const JsonMap& /*serverFormat*/) const { NOT_BUILT(); }

JsonMap SnsGlobal::ToLocalPlayerRankFormat(const JsonMap& /*serverFormat*/) const { NOT_BUILT(); }

bool SnsGlobal::CheckSnsRetData(const JsonMap& /*hs*/) { NOT_BUILT(); }
