/*
 * Tells the player how many stars the alliance lacks and what they cost, and buys them if he
 * agrees. Init opens the window and keeps the count that OnBuyClick later passes on, so it has to
 * run first.
 */
#include "alliance/window/BuyResUpgradeEmpireUI.h"

#include "alliance/guild/GuildManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"

using Conf::LangMappingKeys;

DESCRIBE(BuyResUpgradeEmpireUI, QuvUIBase) {
  PARTS(m_Title, m_Message, m_IconGold, m_IconFood, m_IconDiamond, m_IconIron, m_lbl_StarPrice);
  HANDLERS(OnBuyClick, OnGOClick);
}

void BuyResUpgradeEmpireUI::Init(int lackStarNum, Resource res, int starPrice) {
  Open(true);
  m_lackStarNum = lackStarNum;
  m_res = res;
  // At most one icon is lit; a resource other than these four leaves them all dark.
  m_IconGold->active(res == RESOURCE_Gold);
  m_IconFood->active(res == RESOURCE_Food);
  m_IconDiamond->active(res == RESOURCE_Diamond);
  m_IconIron->active(res == RESOURCE_Iron);
  m_lbl_StarPrice->text(std::to_string(starPrice));
  m_Title->text(LangMappingKeys::IET_LackOfStar());
  m_Message->text(
      text::format(LangMappingKeys::IET_DLG_LEVELUP_NEEDSTAR(), {std::to_string(lackStarNum)}));
}

void BuyResUpgradeEmpireUI::OnBuyClick() {
  CloseDialog();
  // Only the count is passed on; the price given to Init is just displayed.
  GuildManager::instance()->BuyStar(m_lackStarNum);
}

void BuyResUpgradeEmpireUI::OnGOClick() { CloseDialog(); }

void BuyResUpgradeEmpireUI::CloseDialog() { Close(false); }
