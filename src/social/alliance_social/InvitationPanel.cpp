#include "social/alliance_social/InvitationPanel.h"

DESCRIBE(INvitationMessageProxy, Component) {
  PARTS(panel);
  HANDLERS(OnInputChanged);
}

void INvitationMessageProxy::OnInputChanged() { NOT_BUILT(); }

DESCRIBE(InvitationPanel, QuvUIBase) {
  PARTS(info_myInvitationCode, panelBackground, inputSystem, submittedCode, submitButton,
        submitLabel, pfbPlayer, invitedPlayersLabel, invitedMsg, inviteMsg, btnRefresh,
        labelRefresh);
  HANDLERS(OnClickSubmit, OnSubmitInvReward);
}

void InvitationPanel::updateDisplay() { NOT_BUILT(); }

void InvitationPanel::updateInputInfo() { NOT_BUILT(); }

void InvitationPanel::updatePlayerList() { NOT_BUILT(); }

void InvitationPanel::updateMsgAndBackground() { NOT_BUILT(); }

void InvitationPanel::updatePrefabButton(Node* /*button*/, const InvitationData& /*player*/) {
  NOT_BUILT();
}

int InvitationPanel::getNextStep(const InvitationData& /*player*/) { NOT_BUILT(); }

int InvitationPanel::getDiamondByStage(int /*stage*/) { NOT_BUILT(); }

void InvitationPanel::onRefreshBtnClick() { NOT_BUILT(); }

void InvitationPanel::refreshPanel() { NOT_BUILT(); }

void InvitationPanel::updateRefreshCount() { NOT_BUILT(); }

void InvitationPanel::OnClickSubmit() { NOT_BUILT(); }

void InvitationPanel::onInputSubmit() { NOT_BUILT(); }

void InvitationPanel::OnSubmitInvReward(Node* /*button*/) { NOT_BUILT(); }

void InvitationPanel::hideSubmit() { NOT_BUILT(); }

void InvitationPanel::OnInputReturn(int /*code*/, int /*diamonds*/) { NOT_BUILT(); }

void InvitationPanel::OnAwardReturn(int /*code*/, int /*diamonds*/) { NOT_BUILT(); }
