/*
 * Shows the raid ranking and, after a click on a row, the members of that alliance. Open asks for
 * the ranking, and the reply is kept in mData, from which RefreshUI fills the list, the countdown
 * and the award text. A click asks the backend for the alliance, then ShowMembers fills the second
 * list and swaps the two panels. The host hears of each change of page through mStatusDlg.
 */
#include "pet_modes/dungeon_and_raid/UIPetRaidRankView.h"

#include "alliance/guild/GuildDetailData.h"
#include "api/alliance/UnionOpEvent.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Label.h"
#include "game/player/PlayerManager.h"
#include "net/requests/AskBackend.h"
#include "pet_modes/cards/PetLists.h"
#include "pet_modes/dungeon_and_raid/UIPetRaidRankCard.h"
#include "pets/collection/PetManager.h"
#include "pets/effects/EffectUtils.h"
#include "pets/requests/ServerPetRaidLeaderboardData.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE_ENUM(PetRankViewState) { MEMBERS(MainView, SubView); }

DESCRIBE(UIPetRaidRankView, Component) {
  PARTS(goRankView, goEmpireView, pfbRankCard, pfbEmpireMemberCard, txtLeftTime, txtAwardDesc);
  HANDLERS(OnPetRankCardClick, OnCloseClick);
}

static constexpr ListLook alliances{.rows = 7, .fromTop = true, .passed = 1};

// The host is told MainView at once, without waiting for the reply. Returns null, and never calls
// the callback, when the screen cannot be opened.
Ref<UIPetRaidRankView> UIPetRaidRankView::Open(Node* parent, const StatusDlg& callback) {
  const auto view = openScreen<UIPetRaidRankView>("pets/atlasuis", UIResName, parent);
  if (!view) return nullptr;
  view->InitData();
  view->mStatusDlg = callback;
  callback(PetRankViewState::MainView);
  return view;
}

// Hidden until the ranking is there.
void UIPetRaidRankView::InitData() {
  node().active(false);
  PetManager::Instance()->SendPetRaidGetUnionLeaderboardEvent({this, [this](const auto& reply) {
                                                                 node().active(true);
                                                                 mData = reply;
                                                                 RefreshUI();
                                                               }});
}

// The flag is cleared before the request goes out, so closing the views several times still leads
// to one reload.
void UIPetRaidRankView::CheckRequestData() {
  if (std::exchange(mNeedRefresh, false)) InitData();
}

void UIPetRaidRankView::RefreshUI() {
  if (!mData) return;
  // Runs for a row of the list; the cast leaves rows of another type alone.
  const auto onRow = [this](ZVTools::ScrollItem* row) {
    if (auto* const card = dynamic_cast<UIPetRaidRankCard*>(row)) {
      card->SetClickEvent({this, &UIPetRaidRankView::OnPetRankCardClick});
    }
  };
  if (mData->leaderboard) {
    fillList(mRankView, pfbRankCard.get(), pfbRankCard->node().parent()->parent(),
             rowsOf(mData->leaderboard->unions), alliances, {this, onRow});
  }
  QuvUI::AutoRefreshCoolDown::AddCoolDown(txtLeftTime)->SetEndTime(mData->close_time);
  // No leaderboard at all and one without alliances both count as empty.
  const bool isEmpty = !mData->leaderboard || mData->leaderboard->unions.empty();
  QuvUIUtility::SetUiGameObject(goRankView, "Nobody", isEmpty);
  txtAwardDesc->text(mData->reward);
}

void UIPetRaidRankView::ShowEmpireMemberView(bool show) {
  goEmpireView->active(show);
  goRankView->active(!show);
}

void UIPetRaidRankView::OnPetRankCardClick(const std::shared_ptr<PetRaidUnionRankData>& row) {
  if (!row) return;
  const auto request = std::make_shared<UnionOpEvent>();
  request->setDataGetNumbers(row->union_id);
  // ShowMembers takes the members from the player manager and not from this reply, so getData has
  // to come first.
  askBackend(this, request, [this](const auto& members) {
    members->getData();
    ShowMembers();
  });
}

// Without guild details the list keeps its rows, but the panels still swap and the host still
// hears SubView.
void UIPetRaidRankView::ShowMembers() {
  if (const auto& alliance = PlayerManager::instance()->guildDetail) {
    fillList(mEmpireView, pfbEmpireMemberCard.get(), pfbEmpireMemberCard->node().parent()->parent(),
             rowsOf(alliance->guildMemberDetail), alliances);
  }
  ShowEmpireMemberView(true);
  mStatusDlg(PetRankViewState::SubView);
}

void UIPetRaidRankView::OnCloseClick() {
  // The delegate is taken out of the view before the call, so the view no longer holds it when it
  // is closed.
  std::exchange(mStatusDlg, nullptr)(PetRankViewState::MainView);
  EffectUtils::ClosePetUi(&node());
}

// Draws again from the data already held, with no new request.
Routine UIPetRaidRankView::LaterLoadPlayerList() {
  co_await seconds(0.3f);
  RefreshUI();
}

}  // namespace QelPet
