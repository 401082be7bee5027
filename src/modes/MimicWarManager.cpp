/*
 * Defines the singleton that sits between the mimic war screens and the network events. Each
 * request method takes a delegate and has a matching On...Received method for its event. Other
 * methods take a screen or card together with its data, produce names and texts, or deal with
 * buildings. Screens and cards come in as raw pointers, so these calls pass no ownership to the
 * manager.
 */
#include "modes/MimicWarManager.h"

namespace MimicWar {

// The functions are listed by name alone, so a rename has to be repeated here. Requests such as
// SearchMimicWar and BuyChallengeCount are not in the list.
DESCRIBE(MimicWarManager, Object) {
  FUNCTIONS(Instance, LoadPlayerStatus, GetMimicWarLog, CanBuildById, GetBuildNum, GetMaxBuildNum,
            GetBuildUpgradeConf, BuildById, CanBuildArchSculpture, BuildArchSculpture);
}

// This and the next four requests share the SummaryDlg type, which SetSummaryData also takes. The
// ready and log requests use ReadyDlg and WarDlg instead, so their delegates cannot be mixed up.
void MimicWarManager::LoadPlayerStatus(const SummaryDlg& /*dlg*/) { NOT_BUILT(); }

void MimicWarManager::SearchMimicWar(const SummaryDlg& /*dlg*/) { NOT_BUILT(); }

void MimicWarManager::GetLockOpponentBufs(const SummaryDlg& /*dlg*/) { NOT_BUILT(); }

void MimicWarManager::ChangedBuff(const SummaryDlg& /*dlg*/) { NOT_BUILT(); }

void MimicWarManager::BuyChallengeCount(const SummaryDlg& /*dlg*/) { NOT_BUILT(); }

// Starts from the chosen avatars, whereas GetMimicWarLog starts from a string. The ready data,
// which SaveBattleData also takes, carries the battle_id.
void MimicWarManager::GetMimicWarReadyData(const AvatarList& /*attack_hero_list*/,
                                           const ReadyDlg& /*dlg*/) {
  NOT_BUILT();
}

void MimicWarManager::GetMimicWarLog(const std::string& /*bid*/, const WarDlg& /*dlg*/) {
  NOT_BUILT();
}

void MimicWarManager::Init() { NOT_BUILT(); }

void MimicWarManager::SaveBattleData(const std::shared_ptr<MimicReadyData>& /*dt*/) { NOT_BUILT(); }

void MimicWarManager::SetWarReportConf(MimicWarReportUI* /*ui*/,
                                       const std::shared_ptr<MimicWarData>& /*dt*/) {
  NOT_BUILT();
}

// SetTownCmd is the counterpart for town cards. MimicAvatarCard and MimicTownCard are unrelated
// apart from Component, so neither method can accept the other's card.
void MimicWarManager::SetCardCmd(MimicWarReportUI* /*ui*/, MimicAvatarCard* /*card*/,
                                 const std::shared_ptr<MimicCmd>& /*cmd*/) {
  NOT_BUILT();
}

void MimicWarManager::SetTownCmd(MimicWarReportUI* /*ui*/, MimicTownCard* /*card*/,
                                 const std::shared_ptr<MimicCmd>& /*cmd*/) {
  NOT_BUILT();
}

void MimicWarManager::SetResultUI(MimicWarReportUI* /*ui*/,
                                  const std::shared_ptr<MimicWarData>& /*dt*/,
                                  const std::shared_ptr<MimicCmd>& /*cmd*/) {
  NOT_BUILT();
}

void MimicWarManager::SetMimicSettingConf(MimicWarSettingsUI* /*ui*/,
                                          const std::shared_ptr<MimicSummaryData>& /*dt*/) {
  NOT_BUILT();
}

// The panel is passed by reference and so has to exist, while the player data and the buffs are
// shared pointers and can be empty.
void MimicWarManager::SetPlayerDataUI(
    MimicWarManagerUI_UIPlayerRef& /*ui*/, const std::shared_ptr<MimicPlayerData>& /*dt*/,
    const std::shared_ptr<MimicWarBuffers::BufferList>& /*buffs*/) {
  NOT_BUILT();
}

// Needs an existing buffer, since it takes a reference; GetPlayerLevelSpriteName takes a shared
// pointer, which can be empty.
std::string MimicWarManager::GetBufferName(const MimicBuffer& /*buffer*/) { NOT_BUILT(); }

std::string MimicWarManager::GetCmdReport(const MimicCmd& /*cmd*/) { NOT_BUILT(); }

std::string MimicWarManager::GetCmdString(const MimicCmd& /*cmd*/) { NOT_BUILT(); }

std::string MimicWarManager::GetPlayerLevelSpriteName(
    const std::shared_ptr<MimicPlayerData>& /*dt*/) {
  NOT_BUILT();
}

void MimicWarManager::SetAvatarCard(const std::shared_ptr<MimicAvatar>& /*dt*/) { NOT_BUILT(); }

// The building methods share the wid key. BuildById returns nothing, so a caller who needs a yes
// or no has to ask here first.
bool MimicWarManager::CanBuildById(int /*wid*/) { NOT_BUILT(); }

int MimicWarManager::GetBuildNum(int /*wid*/) { NOT_BUILT(); }

int MimicWarManager::GetMaxBuildNum(int /*wid*/) { NOT_BUILT(); }

// Keyed by wid and lv together, unlike GetBuildNum and GetMaxBuildNum, which need only wid.
std::shared_ptr<Conf::BuildingUpgradeConf> MimicWarManager::GetBuildUpgradeConf(int /*wid*/,
                                                                                int /*lv*/) {
  NOT_BUILT();
}

void MimicWarManager::BuildById(int /*wid*/) { NOT_BUILT(); }

// The arch sculpture has its own check and build methods without a wid, so callers do not pass it
// through the wid-based ones.
bool MimicWarManager::CanBuildArchSculpture() { NOT_BUILT(); }

void MimicWarManager::BuildArchSculpture() { NOT_BUILT(); }

// The event arrives as its base type, so members of a concrete event can be reached only after a
// cast. The same goes for the other On...Received methods below.
void MimicWarManager::OnPlayerStatusReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void MimicWarManager::OnSearchOpponentReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void MimicWarManager::OnLockOpponentBufsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void MimicWarManager::OnChangeBufReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void MimicWarManager::OnBuyChallengeCountReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void MimicWarManager::OnMimicWarReadyDataReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void MimicWarManager::OnMimicWarLogDataReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

// Takes the summary and the delegate together, so the handlers of several summary requests can
// share it.
void MimicWarManager::SetSummaryData(const std::shared_ptr<MimicSummaryData>& /*dt*/,
                                     const SummaryDlg& /*dlg*/) {
  NOT_BUILT();
}

}  // namespace MimicWar
