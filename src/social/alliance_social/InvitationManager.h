// Whom the player has brought into the game, and by whose code he came himself.
#pragma once

#include "engine/object/Component.h"

class QuvUIBase;
class ZVSnsEvent;

struct InvitationManager_InvitationData {
  std::string Inv_uid, Inv_nickname;
  int Inv_curExp = 0;
  int Inv_stage = 0;  // the last reward that was taken
  int Inv_awardExp = 0;
  int Inv_targetStage = 0;  // the next one
  DESCRIBED(InvitationManager_InvitationData)
};

class InvitationManager : public Component {
 public:
  using InvitationData = InvitationManager_InvitationData;
  using Invited = std::vector<std::shared_ptr<InvitationData>>;

  std::string my_invitationCode, my_inputtedCode;
  Invited my_invitationList;
  Ref<QuvUIBase> currentPanel;  // that shows them

  static Ref<InvitationManager> Instance();
  void RequireInvitationMessage();
  void InvitaionCodeMessage(const std::string& code);
  void GetInvitationInfo(const std::string& ownCode, const std::string& inputCode,
                         const Invited& invited);
  void updateInfo();
  void clearInfo() {}

 private:
  void TakeCode(int code, int gems);
  DESCRIBED(InvitationManager)
};
