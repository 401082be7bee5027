#include "social/alliance_social/InvitationManager.h"

DESCRIBE(InvitationManager::InvitationData) {
  FIELDS(Inv_uid, Inv_nickname, Inv_curExp, Inv_stage, Inv_awardExp, Inv_targetStage);
}

DESCRIBE(InvitationManager, Component) {
  PARTS(my_invitationCode, my_inputtedCode, my_invitationList, currentPanel);
}

Ref<InvitationManager> InvitationManager::Instance() { NOT_BUILT(); }

void InvitationManager::init() { NOT_BUILT(); }

void InvitationManager::RequireInvitationMessage() { NOT_BUILT(); }

void InvitationManager::InvitaionCodeMessage(const std::string& /*code*/) { NOT_BUILT(); }

void InvitationManager::GetInvitationInfo(const std::string& /*ownCode*/,
                                          const std::string& /*inputCode*/,
                                          const Invited& /*invited*/) {
  NOT_BUILT();
}

void InvitationManager::updateInfo() { NOT_BUILT(); }

bool InvitationManager::onGetEvent(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }
