/*
 * Shows one of three notices at a time, with a name filled into two of them, until the confirm
 * click hides the whole node.
 */
#include "ui/dialogs/NewConfirmPopupUI.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"

DESCRIBE(NewConfirmPopupUI, Component) {
  PARTS(m_BtnConfirm, Label_Sheild, Label_Prohibit, Label_Invitation);
  HANDLERS(OnConfirmClick);
}

// Compares by identity, so the label of an earlier notice goes dark when another notice comes
// before the click.
void NewConfirmPopupUI::show(const Label* label) {
  node().active(true);
  for (const Ref<Label>& one : {Label_Sheild, Label_Prohibit, Label_Invitation}) {
    one->node().active(one == label);
  }
}

void NewConfirmPopupUI::showSheild(const std::string& name) {
  show(Label_Sheild);
  Label_Sheild->text(text::format(Conf::LangMappingKeys::IET_INFO_BLOCK(), {name}));
}

void NewConfirmPopupUI::showProhibit() { show(Label_Prohibit); }

void NewConfirmPopupUI::showInvitation(const std::string& name) {
  show(Label_Invitation);
  Label_Invitation->text(text::format(Conf::LangMappingKeys::IET_INFO_SENT_INVITATION(), {name}));
}

void NewConfirmPopupUI::OnConfirmClick() { node().active(false); }
