/*
 * Lists the members of the alliance with the raids they have used. Open asks the server first, and
 * the view is created only when the answer comes; its rows then go to an endless list of
 * UIPetRaidPlayerCard. The caller's callback is its way back: it runs at once when there is
 * nothing to show, and otherwise when the view is closed.
 */
#include "pet_modes/dungeon_and_raid/UIPetRaidPlayerView.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "net/requests/AskBackend.h"
#include "pet_modes/cards/PetLists.h"
#include "pet_modes/dungeon_and_raid/RaidPlayerInfo.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/requests/ServerPetRaidLeaderboardData.h"
#include "social/profile/PlayerAvatar.h"
#include "ui/windows/OpenScreen.h"

namespace QelPet {

DESCRIBE(UIPetRaidPlayerCard, ZVTools::ScrollItem) {
  PARTS(avatar, txtRank, txtNickname, txtScore);
}

void UIPetRaidPlayerCard::Init(const Value& data, int index) {
  ScrollItem::Init(data, index);
  const auto row = data.as<std::shared_ptr<RaidPlayerInfo>>();
  if (!row) return;
  // The index counts from 0, so the first row reads "1.". The score reads as used over allowed,
  // such as "2/3".
  txtRank->text(fmt::format("{}.", index + 1));
  txtScore->text(fmt::format("{}/{}", row->current_challenge_count, row->max_challenge_count));
  // Rank and score are already written, so a row without player details still shows those two.
  if (!row->player_info) return;
  showPlayer(avatar, row->player_info->avatar, row->player_info->avatar_frame);
  txtNickname->text(row->player_info->nickname);
}

DESCRIBE(UIPetRaidPlayerView, Component) {
  PARTS(pfbPlayerCard);
  HANDLERS(OnCloseClick);
}

void UIPetRaidPlayerView::Open(Node* parent, const Action& callback) {
  askBackendForAnyAnswer(callback.owner(), std::make_shared<ZVGetUnionPlayerInfoEvent>(),
                         [root = Ref<Node>(parent), callback](const auto& answered) {
                           OnPlayerInfoReceived(answered->Data(), root, callback);
                         });
}

void UIPetRaidPlayerView::OnPlayerInfoReceived(
    const std::shared_ptr<ServerRaidUnionPlayerInfo>& reply, Node* parent, const Action& callback) {
  const auto view =
      parent ? openScreen<UIPetRaidPlayerView>("pets/atlasuis", "UIPetRaidPlayerView", parent)
             : nullptr;
  if (!reply || !view) return callback();  // the map shows its panels again
  view->node().active(true);
  // Kept for OnCloseClick, as the view has to outlive this call.
  view->mClickDlg = callback;
  fillList(view->mRankView, view->pfbPlayerCard.get(),
           view->pfbPlayerCard->node().parent()->parent(), rowsOf(reply->player_list),
           {.keepsPlace = true});
}

void UIPetRaidPlayerView::OnCloseClick() {
  // The callback is taken out of the member before it is called, so it cannot run a second time
  // from here. The node is destroyed last, once the caller has its panels back.
  std::exchange(mClickDlg, nullptr)();
  node().destroy();
}

}  // namespace QelPet
