/*
 * Describes the inbox card for an alliance invitation, with parts for the inviter and the
 * inviter's alliance. Accept and reject have handlers of their own, apart from a click or drag on
 * the card.
 */
#include "alliance/InboxInviteCardUI.h"

DESCRIBE(InboxInviteCardUI, InboxCardUI) {
  PARTS(m_InviterLevel, m_InviterName, m_InviterEmpireName, m_InviterEmpireBanner, m_MenuIcon,
        m_Message, BgSp);
  HANDLERS(OnAcceptClick, OnRejectClick, OnClick, OnDrag);
}

void InboxInviteCardUI::Init(EmpireAndRankUI* /*hub*/,
                             const std::shared_ptr<QELMailData_Invite>& /*invite*/) {
  NOT_BUILT();
}

void InboxInviteCardUI::OnAcceptClick() { NOT_BUILT(); }

void InboxInviteCardUI::OnRejectClick() { NOT_BUILT(); }

void InboxInviteCardUI::OnClick() { NOT_BUILT(); }

void InboxInviteCardUI::OnDrag() { NOT_BUILT(); }
