/*
 * Describes a popup with one confirm button and three labels, one for each show call. Shield and
 * invitation take a name; prohibit takes none.
 */
#include "ui/NewConfirmPopupUI.h"

DESCRIBE(NewConfirmPopupUI, Component) {
  PARTS(m_BtnConfirm, Label_Sheild, Label_Prohibit, Label_Invitation);
  HANDLERS(OnConfirmClick);
}

void NewConfirmPopupUI::showSheild(const std::string& /*name*/) { NOT_BUILT(); }

void NewConfirmPopupUI::showProhibit() { NOT_BUILT(); }

void NewConfirmPopupUI::showInvitation(const std::string& /*name*/) { NOT_BUILT(); }

void NewConfirmPopupUI::OnConfirmClick() { NOT_BUILT(); }
