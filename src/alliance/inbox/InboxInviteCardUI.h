// An invitation to an alliance among the mails.
#pragma once

#include "alliance/inbox/InboxCardUI.h"

class EmpireAndRankUI;
class Image;
class Label;
struct QELMailData_Invite;

class InboxInviteCardUI : public InboxCardUI {
 public:
  Ref<Label> m_InviterLevel, m_InviterName, m_InviterEmpireName;
  Ref<Image> m_InviterEmpireBanner;
  Ref<Image> m_MenuIcon;  // stands behind the name
  Ref<Label> m_Message;
  Ref<Image> BgSp;  // as high as the card

  using InboxCardUI::Init;
  void Init(EmpireAndRankUI* hub, const std::shared_ptr<QELMailData_Invite>& invite);
  void OnAcceptClick();
  void OnRejectClick();
  void OnClick();
  void OnDrag();

 private:
  Ref<EmpireAndRankUI> mMessageReceiver;
  DESCRIBED(InboxInviteCardUI)
};
