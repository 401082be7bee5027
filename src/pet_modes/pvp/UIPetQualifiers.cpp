/*
 * Shows the qualifier ranking with the player's own rank and a countdown for the season, and leads
 * on to the next battle. Open picks the layout, stores the score board, then fills the list and
 * the texts from it before the screen joins the window queue. Rows are drawn by UIPetPlayerCard,
 * which calls the static Close once a replay starts. Asking for the own battle loads the opponent
 * first and hides this screen when the line-up opens.
 */
#include "pet_modes/pvp/UIPetQualifiers.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "modes/championship/ChampionBattleData.h"
#include "modes/championship/ChampionshipManager.h"
#include "modes/championship/ChampionshipScoreBoardData.h"
#include "pet_modes/cards/PetLists.h"
#include "pet_modes/cards/UIPetPopupDesc.h"
#include "pet_modes/line_up/UIPetChampionPickup.h"
#include "pet_modes/pvp/UIPetPlayerCard.h"
#include "pets/collection/PetManager.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/UICustomQueueManager.h"

namespace QelPet {

using Championship::ChampionshipManager;
using Conf::LangMappingKeys;

DESCRIBE(UIPetQualifiers, Component) {
  PARTS(txtMyRank, txtMatchInfo, mPfbCard);
  HANDLERS(OnMyBattleClick, OnInfoClick, OnCloseClick);
}

Ref<UIPetQualifiers> UIPetQualifiers::Open(
    const std::shared_ptr<Championship::PetQualifierScoreBoardData>& board) {
  // Both layouts carry the same component; only the resource name differs for the cross
  // championship.
  const bool cross = PetManager::Instance()->BattleSk() == EBattleSk::CrossChampion;
  const auto screen =
      openScreen<UIPetQualifiers>(ChampionshipManager::AB_Res, cross ? UICrossResName : UIResName);
  if (!screen) return nullptr;
  // Set before the two calls below, since both return at once without data.
  screen->mData = board;
  screen->InitView();
  screen->SetTexts();
  QuvUI::UICustomQueueManager::Instance()->Add(&screen->node());
  return screen;
}

// Lets callers that hold no reference close the screen; does nothing when none is live.
void UIPetQualifiers::Close() {
  if (*live<UIPetQualifiers>) (*live<UIPetQualifiers>)->OnCloseClick();
}

void UIPetQualifiers::InitView() {
  if (!mData) return;
  // A layout that leaves this part unset is served by looking the template up by its path.
  if (!mPfbCard) mPfbCard = node().find<UIPetPlayerCard>("uiRoot/RankView/GridView/pfbRankPlayer");
  const auto onRow = [](ZVTools::ScrollItem* row) {
    if (auto* const card = dynamic_cast<UIPetPlayerCard*>(row)) {
      card->Init(row->Data().as<std::shared_ptr<PlayerRankData>>());
    }
  };
  // The list gets the node two levels above the template: for the path above that is RankView, not
  // GridView. The cast in onRow matches the type of the entries in rank_list.
  fillList(mRankView, mPfbCard.get(), mPfbCard->node().parent()->parent(), rowsOf(mData->rank_list),
           {.keepsPlace = true}, {this, onRow});
}

void UIPetQualifiers::SetTexts() {
  // Ranks count from 1, so 0 or a negative number shows the text for no rank.
  if (!mData) return;
  txtMyRank->text(mData->my_rank > 0 ? std::to_string(mData->my_rank)
                                     : LangMappingKeys::EWAR_NONE());
  if (!txtMatchInfo || !mData->season) return;
  const int status = mData->season->status;
  // Only 1 and 3 have phases of their own; 0, 2 or any other status reads as getting ready.
  const char* const phase = status == 1   ? "Championship_Fmt_Battle"
                            : status == 3 ? "Championship_Fmt_Result"
                                          : "Championship_Fmt_Ready";
  const auto& icon = mData->icon;
  const std::string title = icon && icon->custom_icon ? icon->custom_icon->title : "";
  auto* const countdown = QuvUI::AutoRefreshCoolDown::AddCoolDown(txtMatchInfo);
  // The championship title is put into the phase text first, and the result stands before the
  // running time up to endTime.
  countdown->SetPreText(
      text::format(LangMappingKeys::GetString(phase), {LangMappingKeys::GetStringEx(title)}));
  countdown->SetEndTime(mData->season->endTime);
}

void UIPetQualifiers::OnMyBattleClick() {
  // Without a current season the click does nothing.
  auto* const season = ChampionshipManager::Current();
  if (!season) return;
  season->LoadQualifierOppoData({this, [this](const auto& reply) {
                                   tip(reply->msg);
                                   UIPetChampionPickup::Open(reply);
                                   // The screen is only hidden, not taken out of the queue, and
                                   // only after the reply has come, so it stays visible while the
                                   // request runs.
                                   node().active(false);
                                 }});
}

void UIPetQualifiers::OnInfoClick() {
  UIPetPopupDesc::Open(node().parent(), UIPetPopupDesc::UIResPetChampionName, {});
}

void UIPetQualifiers::OnCloseClick() {
  QuvUI::UICustomQueueManager::Instance()->Remove(&node(), true, true);
}

}  // namespace QelPet
