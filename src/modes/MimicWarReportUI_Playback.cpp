/*
 * Defines the playback side of MimicWarReportUI: stepping, the speed and skip clicks, and setting
 * up towns, avatars and commands. SetCommand, AddCmdToReport and OpenResultView each take one
 * command, so they work on a single entry of the log at a time.
 */
#include "modes/MimicWarReportUI.h"

namespace MimicWar {

void MimicWarReportUI::SetReplayUnitFrame(int /*frame*/) { NOT_BUILT(); }

void MimicWarReportUI::OnChangedSpeedClick(Node* /*go*/) { NOT_BUILT(); }

void MimicWarReportUI::OnVipSkipClick(Node* /*go*/) { NOT_BUILT(); }

void MimicWarReportUI::onStep() { NOT_BUILT(); }

void MimicWarReportUI::InitTowns(const MimicWarData& /*dt*/) { NOT_BUILT(); }

void MimicWarReportUI::InitAvatars(const MimicWarData& /*dt*/) { NOT_BUILT(); }

// Receives only the command list, while InitTowns and InitAvatars receive the whole MimicWarData,
// so the starting state cannot be reached from its argument.
void MimicWarReportUI::InitCommands(const std::vector<std::shared_ptr<MimicCmd>>& /*cmds*/) {
  NOT_BUILT();
}

void MimicWarReportUI::SetCommand(const std::shared_ptr<MimicCmd>& /*cmd*/) { NOT_BUILT(); }

void MimicWarReportUI::AddCmdToReport(const std::shared_ptr<MimicCmd>& /*cmd*/) { NOT_BUILT(); }

void MimicWarReportUI::OpenResultView(const std::shared_ptr<MimicCmd>& /*cmd*/) { NOT_BUILT(); }

}  // namespace MimicWar
