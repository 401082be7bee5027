/*
 * Fills an alliance card with a player who can be invited, and reports clicks and drags to the
 * window that owns the list. A click opens the popup for the player and a drag closes it.
 */
#include "social/alliance_social/InvitePlayerCardUI.h"

#include "alliance/window/EmpireAndRankUI.h"
#include "alliance/window/EmpirePopupUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"

DESCRIBE(InvitePlayerData) { FIELDS(UID, NickName, ReputationPoint, Exp); }

DESCRIBE(InvitePlayerCardUI, EmpireDetailCardUI) {
  PARTS(m_MenuIcon);
  HANDLERS(OnClick, OnDrag);
}

void InvitePlayerCardUI::Init(EmpireAndRankUI* window,
                              const std::shared_ptr<InvitePlayerData>& player) {
  Init(player->NickName, "", QELUtility::PlayerExp2Level(player->Exp), player->ReputationPoint,
       window);
  mData = player;
  const Vec3 menu = m_MenuIcon->localPosition();
  // The icon follows the end of the name, so the name must be set first by the other Init. Only x
  // changes.
  m_MenuIcon->localPosition({EndOf(*m_MainName), menu.y, menu.z});
}

void InvitePlayerCardUI::OnClick() {
  *EmpirePopupUI::sClickPosition = node().position();
  // The click position is stored before this call, so the popup can already use it.
  if (mMessageReceiver) mMessageReceiver->OnShowPopup(mData);
}

void InvitePlayerCardUI::OnDrag(Vec2 /*delta*/) {
  if (mMessageReceiver) mMessageReceiver->HidePopup();
}
