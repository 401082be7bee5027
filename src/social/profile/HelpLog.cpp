#include "social/profile/HelpLog.h"

DESCRIBE_ENUM(HelpLog_HelpEnum) { MEMBERS(Desc, Strategy); }

DESCRIBE(HelpCardUI, Component) { PARTS(txtTitle, txtMessage, backGround, Height); }

void HelpCardUI::InitHelp(const std::string& /*title*/, const std::string& /*help*/) {
  NOT_BUILT();
}

DESCRIBE(HelpLog, QuvUIBase) {
  PARTS(pfbCard, HelpParent, ckHelp, ckStrategy);
  HANDLERS(OnClickClose);
}

void HelpLog::Display(HelpEnum /*type*/) { NOT_BUILT(); }

void HelpLog::DisplayHelp() { NOT_BUILT(); }

void HelpLog::DisplayStrategy() { NOT_BUILT(); }

void HelpLog::setDisplay(Node* /*root*/, const std::vector<std::string>& /*titles*/,
                         const std::vector<std::string>& /*infos*/) {
  NOT_BUILT();
}

void HelpLog::clearDisplay() { NOT_BUILT(); }

void HelpLog::attachEvents() { NOT_BUILT(); }

void HelpLog::detachEvents() { NOT_BUILT(); }

void HelpLog::onSwitchStateChanged(UICheckboxEx* /*checkbox*/) { NOT_BUILT(); }

void HelpLog::OnClickClose() { NOT_BUILT(); }
