#include "social/alliance_social/InvitePlayerCardUI.h"

DESCRIBE(InvitePlayerData) { FIELDS(UID, NickName, ReputationPoint, Exp); }

DESCRIBE(InvitePlayerCardUI, EmpireDetailCardUI) {
  PARTS(m_MenuIcon);
  HANDLERS(OnClick, OnDrag);
}

void InvitePlayerCardUI::Init(EmpireAndRankUI* /*window*/,
                              const std::shared_ptr<InvitePlayerData>& /*player*/) {
  NOT_BUILT();
}

void InvitePlayerCardUI::OnClick() { NOT_BUILT(); }

void InvitePlayerCardUI::OnDrag(Vec2 /*delta*/) { NOT_BUILT(); }
