/*
 * Shows a panel from which troops can be sent for one alliance request. init places it inside the
 * screen, shows how many of the 5 troops have been sent, and fills one card for each kind of
 * troops on offer. Cards are made on the first call and filled anew on later ones. msgID ties the
 * panel to its request and must be set before the numbers and cards are shown.
 */
#include "social/alliance_social/SendSoldierPanel.h"

#include "base/scene/BuildSceneManager.h"
#include "config/shop/ShopItemBaseConf.h"
#include "config/shop/ShopItemConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/UiRoot.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/SaveDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "social/alliance_social/SendSelectSoldier.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(SendSoldierPanel, Component) {
  PARTS(halfPanelHight, lblNum, m_SendSoldierCardGrid, pfbCard);
  HANDLERS(OnClickClose);
}

// Of one player for one request.
static constexpr int mostTroops = 5;

void SendSoldierPanel::init(const std::string& messageId, const std::string& playerId, float x,
                            float y, float z) {
  if (!mUIRoot) mUIRoot = node().nearestAbove<UiRoot>();
  // SetSentNumbers compares its argument with this and ShowCards hands it to the cards, so it
  // comes before both.
  msgID = messageId;
  hight = mUIRoot ? mUIRoot->activeHeight : 0;
  // y runs from 0 at the top down to -hight. With a half height of 150 and a hight of 1000, y =
  // -100 would stick out at the top and becomes -150; y = -900 would stick out below and becomes
  // -850.
  if (y + halfPanelHight > 0) {
    y = -halfPanelHight;
  } else if (y - halfPanelHight < -hight) {
    y = halfPanelHight - hight;
  }
  node().localPosition({x, y, z});
  SetSentNumbers(SaveDataManager::instance()->GetSendSoldierNumber(messageId), messageId);
  ShowCards(playerId);
  SnsGameManager::instance()->BindAllSendData();  // the server must know the same troops
}

void SendSoldierPanel::SetSentNumbers(int count, const std::string& messageId) {
  // At 5 troops nothing more can be sent and the panel goes inactive; at 4 it still shows 4/5
  // behind the prefix.
  if (messageId != msgID || count >= mostTroops) return node().active(false);
  lblNum->text(fmt::format("{}{}/{}", Conf::LangMappingKeys::SENDSOLDIER_01(), count, mostTroops));
}

void SendSoldierPanel::ShowCards(const std::string& playerId) {
  const auto troops = ownCity()->GetMilitary();
  // Read once before the loop, since the list stops being empty after the first card is added.
  const bool first = mSendSoldierCards.empty();
  std::size_t place = 0;
  for (const auto& row : Conf::ShopItemConfManager::Instance()->cnf_avatars) {
    const auto kind = Conf::AvatarConfManager::Instance()->GetConf(row->m_Id);
    // Skipped rows take no place. Cards are found by place alone, so the same rows must pass here
    // on later calls, in the same order.
    if (row->enable < 1 || !kind) continue;
    if (first) {
      const auto card = QuvUIUtility::CreateInstance(pfbCard.get(), &m_SendSoldierCardGrid->node());
      card->node().active(true);
      card->Init(row->m_Id, kind->name);
      mSendSoldierCards.push_back(card);
    }
    // A kind that the city has none of has no entry, and its card gets 0.
    const int* const count = troops.find(row->m_Id);
    mSendSoldierCards.at(place++)->Init(msgID, playerId, player().GetSoldierLevel(row->m_Id),
                                        count ? *count : 0);
  }
  if (first) m_SendSoldierCardGrid->layout();
}

void SendSoldierPanel::UpdataSoliderCard() {
  for (const Ref<SendSelectSoldier>& card : mSendSoldierCards) card->UpdateLeftStorage();
}

void SendSoldierPanel::OnClickClose() { node().active(false); }
