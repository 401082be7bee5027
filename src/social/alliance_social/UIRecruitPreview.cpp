/*
 * Fills a scrolling list with players and opens a chat panel for the one who is clicked. The list
 * is asked for from SendHornManager and comes back through a delegate, which turns it into rows
 * for the view. The view reports the cards it creates, and each gets its click handler then.
 */
#include "social/alliance_social/UIRecruitPreview.h"

#include "engine/object/Node.h"
#include "scripting/Player2PlayerProxy.h"
#include "social/alliance_social/RecruitPlayerCard.h"
#include "social/chat/NewChatManagerV2.h"
#include "social/horns/HornGiftPlayerData.h"
#include "social/horns/SendHornManager.h"
#include "ui/lists/InfiniteScrollView.h"

namespace QuvUI {

DESCRIBE(UIRecruitPreview, Component) {
  PARTS(playerView, PfbRecruitPlayerCard);
  HANDLERS(OnGetPreviewListReceived, OnPlayerCardCreate, OnPlayerCardClick);
}

void UIRecruitPreview::InitTestPlayers() {
  SendHornManager::instance()->GetHornGiftPreviewList(
      {this, &UIRecruitPreview::OnGetPreviewListReceived});
}

void UIRecruitPreview::OnGetPreviewListReceived(const Players& players) { InitPlayers(players); }

void UIRecruitPreview::InitPlayers(const Players& players) {
  std::vector<Value> rows;
  for (const auto& player : players) {
    // Each row is a copy of the player, wrapped as a Value, so the view does not work on the
    // received objects.
    rows.push_back(QuvData::HornGiftPlayerDataMessage::CopyInst(*player));
  }
  playerView->InitData(rows, PfbRecruitPlayerCard.get(),
                       {this, &UIRecruitPreview::OnPlayerCardCreate});
}

void UIRecruitPreview::OnPlayerCardCreate(ZVTools::ScrollItem* row) {
  // The view knows its rows by their base type; one that is not a player card gets no click
  // handler.
  if (auto* const card = dynamic_cast<RecruitPlayerCard*>(row)) {
    card->SetClickEvent({this, &UIRecruitPreview::OnPlayerCardClick});
  }
}

// Scripts have the card on which he is accepted.
void UIRecruitPreview::OnPlayerCardClick(RecruitPlayerCard* card) {
  QuvLua::Player2PlayerProxy::Instance()->OpenChatInfoPanel(
      card->Player(), NewChatManagerV2::instance()->PlaceOfCards());
}

}  // namespace QuvUI
