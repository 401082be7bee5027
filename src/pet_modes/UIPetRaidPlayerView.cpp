/*
 * Describes a view of raid players and the card for one of them. The card is a scroll item with an
 * avatar, rank, nickname and score, and the view names a card prefab and a close handler.
 */
#include "pet_modes/UIPetRaidPlayerView.h"

namespace QelPet {

DESCRIBE(UIPetRaidPlayerCard, ZVTools::ScrollItem) {
  PARTS(avatar, txtRank, txtNickname, txtScore);
}

void UIPetRaidPlayerCard::Init(const Value& /*data*/, int /*index*/) { NOT_BUILT(); }

DESCRIBE(UIPetRaidPlayerView, Component) {
  PARTS(pfbPlayerCard);
  HANDLERS(OnCloseClick);
}

void UIPetRaidPlayerView::Open(Node* /*parent*/, const Action& /*callback*/) { NOT_BUILT(); }

void UIPetRaidPlayerView::onDestroy() { NOT_BUILT(); }

void UIPetRaidPlayerView::OnCloseClick() { NOT_BUILT(); }

// Takes the parent and callback of Open again, next to the server's reply.
void UIPetRaidPlayerView::OnPlayerInfoReceived(
    const std::shared_ptr<ServerRaidUnionPlayerInfo>& /*reply*/, Node* /*parent*/,
    const Action& /*callback*/) {
  NOT_BUILT();
}

}  // namespace QelPet
