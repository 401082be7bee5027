/*
 * Defines the opening, starting and closing side of the mimic war report screen. A fight starts
 * from an avatar list, a replay from war data or a string, and both take a WarDlg. Ready data and
 * the war log arrive through two separate handlers.
 */
#include "modes/MimicWarReportUI.h"

#include "engine/time/Routine.h"

namespace MimicWar {

// The parts include timing values such as timePerFrame and nextBattleLogTime besides widgets.
// OnChangedSpeedClick, OnVipSkipClick and SetReplayUnitFrame are defined in
// MimicWarReportUI_Playback.cpp, so renaming them there means changing these lists too.
DESCRIBE(MimicWarReportUI, Component) {
  PARTS(timePerFrame, replayUnitFrame, nextBattleLogTime, btnChangeSpeed, goReportRoot, mNetLagView,
        pfbCmd, pfbAvatarCard, paths, txtMsgs, leftTown, rightTown, goResultUI, txtResult);
  HANDLERS(OnCloseClick, OnReadyDataReceived, OnMimicWarLogDataReceived, OnChangedSpeedClick,
           OnVipSkipClick, OnReplayClick, OnResultCloseClick, OnReturnClick, OnMoveToEndClick,
           OnReportCloseClick);
  FUNCTIONS(Instance, Open, InitSettings, IsReplay, IsFinished, SetReplayUnitFrame, SetNetLagView,
            AddItem);
  // StartReplay has two overloads, so its name alone would be ambiguous. The full signature
  // selects the one that is meant, and has to change along with the method.
  FUNCTION(StartReplay, void(const std::shared_ptr<MimicWarData>&, const WarDlg&));
  FUNCTION(StartReplay, void(const std::string&, const WarDlg&));
}

Ref<MimicWarReportUI> MimicWarReportUI::Instance() { NOT_BUILT(); }

Ref<MimicWarReportUI> MimicWarReportUI::Open() { NOT_BUILT(); }

void MimicWarReportUI::OnCloseClick() { NOT_BUILT(); }

void MimicWarReportUI::InitSettings() { NOT_BUILT(); }

void MimicWarReportUI::StartMimicBattle(const AvatarList& /*attack_hero_list*/,
                                        const WarDlg& /*dlg*/) {
  NOT_BUILT();
}

void MimicWarReportUI::StartReplay(const std::shared_ptr<MimicWarData>& /*dt*/,
                                   const WarDlg& /*dlg*/) {
  NOT_BUILT();
}

void MimicWarReportUI::StartReplay(const std::string& /*jstr*/, const WarDlg& /*dlg*/) {
  NOT_BUILT();
}

void MimicWarReportUI::OnReadyDataReceived(const std::shared_ptr<MimicReadyData>& /*dt*/) {
  NOT_BUILT();
}

void MimicWarReportUI::OnMimicWarLogDataReceived(const std::shared_ptr<MimicWarData>& /*dt*/) {
  NOT_BUILT();
}

void MimicWarReportUI::SetNetLagView(bool /*bShow*/) { NOT_BUILT(); }

void MimicWarReportUI::AddItem(const Value& /*o*/) { NOT_BUILT(); }

void MimicWarReportUI::OnReplayClick() { NOT_BUILT(); }

void MimicWarReportUI::OnResultCloseClick(Node* /*go*/) { NOT_BUILT(); }

void MimicWarReportUI::OnReturnClick(Node* /*go*/) { NOT_BUILT(); }

void MimicWarReportUI::OnMoveToEndClick() { NOT_BUILT(); }

void MimicWarReportUI::OnReportCloseClick() { NOT_BUILT(); }

// Returns a Routine by value, which requires the complete type and so the Routine.h include above.
Routine MimicWarReportUI::RetryLog() { NOT_BUILT(); }

// The names match the player and oppo fields of MimicWarData and MimicSummaryData.
DESCRIBE_ENUM(MimicWarReportUI::SideSk) { MEMBERS(player, oppo); }

}  // namespace MimicWar
