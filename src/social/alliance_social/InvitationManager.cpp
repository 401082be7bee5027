/*
 * Keeps the player's invitation data and carries requests between the backend and whichever window
 * currentPanel names. Answers are stored here first and then shown: updateInfo redraws an
 * InvitationPanel, and TakeCode serves the panel or the code window by a dynamic cast. A window
 * must therefore enter itself in currentPanel before it asks.
 */
#include "social/alliance_social/InvitationManager.h"

#include "api/messages/InvitationRequestEvent.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "social/alliance_social/InvitationCodeUI.h"
#include "social/alliance_social/InvitationPanel.h"

DESCRIBE(InvitationManager::InvitationData) {
  FIELDS(Inv_uid, Inv_nickname, Inv_curExp, Inv_stage, Inv_awardExp, Inv_targetStage);
}

DESCRIBE(InvitationManager, Component) {
  PARTS(my_invitationCode, my_inputtedCode, my_invitationList, currentPanel);
}

// Created on first use, on a node that outlives scene changes, so the codes and the list are kept
// from one scene to the next.
Ref<InvitationManager> InvitationManager::Instance() {
  if (!*live<InvitationManager>) {
    Node* const holder = Node::create("InvitationManager");
    holder->survivesScenes = true;
    *live<InvitationManager> = holder->add<InvitationManager>();
  }
  return *live<InvitationManager>;
}

void InvitationManager::RequireInvitationMessage() {
  const auto request = std::make_shared<InvitationRequestEvent>();
  request->WhenRefused({this, &InvitationManager::updateInfo});  // what is known, at least
  askInBackground(this, request, [](const auto& info) { info->getData(); });
}

void InvitationManager::InvitaionCodeMessage(const std::string& code) {
  const auto request = std::make_shared<InvitationInputEvent>();
  request->setData(code);
  // The callback also runs for a refused code, so the result has to be checked before the code is
  // stored.
  askBackendForAnyAnswer(this, request, [this, code](const auto& answered) {
    if (answered->getResult() == 0) my_inputtedCode = code;  // it is not asked for again
    TakeCode(answered->getResult(), answered->getGem());
  });
}

void InvitationManager::GetInvitationInfo(const std::string& ownCode, const std::string& inputCode,
                                          const Invited& invited) {
  my_invitationCode = ownCode;
  my_inputtedCode = inputCode;
  my_invitationList = invited;
  updateInfo();
}

void InvitationManager::updateInfo() {
  // With no panel, or with the code window in its place, the cast gives null and the data just
  // waits for the next updateDisplay.
  if (auto* const panel = dynamic_cast<InvitationPanel*>(currentPanel.get())) {
    panel->updateDisplay();
  }
}

void InvitationManager::TakeCode(int code, int gems) {
  if (code != 0) showRedTip(Conf::LangMappingKeys::IST_INVITE_ERROR());
  if (auto* const panel = dynamic_cast<InvitationPanel*>(currentPanel.get())) {
    panel->OnInputReturn(code, gems);
  }
  // A new player came from the window for codes; the tutorial follows.
  auto* const window = dynamic_cast<InvitationCodeUI*>(currentPanel.get());
  // After a refusal the code window stays open for another try. The panel needs nothing more, as
  // OnInputReturn has already set its gems.
  if (code != 0 || !window) return;
  player().InitGem(gems);
  QuvGameManager::instance()->showTutorialUI();
  window->CloseDialog();
}
