/*
 * Describes AutoRefreshCoolDown as a Component without parts or handlers. Its interface takes
 * start and end times as ints, and texts together with the Label they are meant for.
 */
#include "ui/AutoRefreshCoolDown.h"

namespace QuvUI {

DESCRIBE(AutoRefreshCoolDown, Component) {}

AutoRefreshCoolDown* AutoRefreshCoolDown::AddCoolDown(Label* /*lbl*/) { NOT_BUILT(); }

void AutoRefreshCoolDown::SetEndTime(int /*time*/) { NOT_BUILT(); }

void AutoRefreshCoolDown::SetStartTime(int /*time*/) { NOT_BUILT(); }

// Takes the same types as SetFormatText, so the compiler won't notice when one is called for the
// other.
void AutoRefreshCoolDown::SetPreText(const std::string& /*preTxt*/, Label* /*time*/) {
  NOT_BUILT();
}

void AutoRefreshCoolDown::SetFormatText(const std::string& /*fmt*/, Label* /*time*/) {
  NOT_BUILT();
}

void AutoRefreshCoolDown::ClearCd() { NOT_BUILT(); }

void AutoRefreshCoolDown::onEnable() { NOT_BUILT(); }

void AutoRefreshCoolDown::onDisable() { NOT_BUILT(); }

}  // namespace QuvUI
