/*
 * Describes a dialog on QuvUIBase: seven parts, for its texts, four resource icons and the price
 * of a star, and two click handlers.
 */
#include "alliance/BuyResUpgradeEmpireUI.h"

DESCRIBE(BuyResUpgradeEmpireUI, QuvUIBase) {
  PARTS(m_Title, m_Message, m_IconGold, m_IconFood, m_IconDiamond, m_IconIron, m_lbl_StarPrice);
  HANDLERS(OnBuyClick, OnGOClick);
}

void BuyResUpgradeEmpireUI::Init(int /*lackStarNum*/, Resource /*res*/, int /*starPrice*/) {
  NOT_BUILT();
}

void BuyResUpgradeEmpireUI::OnBuyClick() { NOT_BUILT(); }

void BuyResUpgradeEmpireUI::OnGOClick() { NOT_BUILT(); }

void BuyResUpgradeEmpireUI::CloseDialog() { NOT_BUILT(); }
