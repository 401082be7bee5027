/*
 * Takes an invitation code from a new player and hands it to InvitationManager, whose answer
 * closes the window through CloseDialog. Confirming the text field and pressing OK take the same
 * path; cancelling starts the tutorial without a code.
 */
#include "social/alliance_social/InvitationCodeUI.h"

#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/TextInput.h"
#include "game/scenes/QuvGameManager.h"
#include "social/alliance_social/InvitationManager.h"

DESCRIBE(InvitationCodeUI, QuvUIBase) {
  PARTS(m_InputBox);
  HANDLERS(OnOKClick, OnSubmit, OnCancelClick);
}

void InvitationCodeUI::onStart() {
  if (!Conf::GameSettingsConfManager::Instance()->HasInvitation()) node().active(false);
}

void InvitationCodeUI::Init() { Open(false); }

void InvitationCodeUI::OnOKClick() {
  const std::string code = Label::withoutMarkup(m_InputBox->text());
  // A text of nothing but markup counts as empty too, and nothing is sent.
  if (code.empty()) return;
  m_InputBox->selected(false);  // Enter, which no waiting hinders, sends it once
  const Ref<InvitationManager> manager = InvitationManager::Instance();
  // Must be set before the answer comes, because TakeCode finds this window by the type of
  // currentPanel.
  manager->currentPanel = this;
  manager->InvitaionCodeMessage(code);
}

void InvitationCodeUI::OnSubmit(const std::string& /*text*/) { OnOKClick(); }

void InvitationCodeUI::OnCancelClick() {
  QuvGameManager::instance()->showTutorialUI();
  CloseDialog();
}

void InvitationCodeUI::CloseDialog() { Close(false); }
