/*
 * Runs two war views that take the place of an alliance's members: its badge rewards and its war
 * history. Both enter through ShowWarView, which raises a display flag that the matching hide
 * method tests and lowers. Each then loads the data of the alliance in mEmpireData, and the cards
 * are filled when the reply comes. Claiming a badge goes from the card to LoadEWarRewards, then to
 * the backend, and comes back through OnSnsRewardsReceived, which updates the entry kept in
 * mRewards.
 */
#include "alliance/window/EmpireAndRankUI.h"

#include "alliance/inbox/ActivityInfoUI.h"
#include "alliance/war/EWarDataManager.h"
#include "alliance/war/UnionWarData.h"
#include "alliance/war_results/EWarFlagRewardCard.h"
#include "alliance/war_results/EWarHistoryCard.h"
#include "alliance/war_results/EWarSendBadgeRewardEvent.h"
#include "alliance/war_results/EWarUIGetRewards.h"
#include "alliance/war_results/FlagRewards.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

// In place of the members; the return button leads back to them.
void EmpireAndRankUI::ShowWarView(bool& displayed) {
  HidePopup();
  m_EmpireDetailTip->text("");
  // A visible return button means that there was a page to go back to; it is remembered here, or
  // Empty if there was none. This has to come before mLastPage is overwritten and the button is
  // switched on below.
  mPageBehindAlliance = m_ReturnButton->active() ? mLastPage : Page::Empty;
  SetControllerButtons(false);
  mLastPage = Page::EmpireDetail;
  // Refers to mDisplayFlags or mDisplayHistory, whichever view the caller opens.
  displayed = true;
  m_ReturnButton->active(true);
  ClearCards(mListTopListCards);
}

void EmpireAndRankUI::OnActivityEWarFlags() {
  ShowWarView(mDisplayFlags);
  goActivityFlags->active(true);
  txtAwardsHint->text("");
  // The flag cards are not created here but already stand in the grid, so the grid is reached
  // through the parent of the first one.
  if (!mRewardGrid && !mFlagCards.empty()) {
    mRewardGrid = mFlagCards[0]->node().parent()->get<Grid>();
  }
  LoadBadgeList();
}

void EmpireAndRankUI::OnShowEWarHistory() {
  ShowWarView(mDisplayHistory);
  if (!mHistoryGrid) mHistoryGrid = pfbEWarHistory->node().parent()->get<Grid>();
  // Asks for the alliance on show, which need not be the player's own.
  EWar::EWarDataManager::Instance()->LoadUnionHistoryData(
      {this, &EmpireAndRankUI::OnSnsLoadedHistoryTrigger}, mEmpireData->GuildID);
}

void EmpireAndRankUI::OnActicityInfoClick() {
  if (mDisplayFlags || mDisplayHistory) {
    EWar::EWarRewardsInfo::Open(node().parent());
  } else if (const auto& info = SnsGlobal::instance()->activityInfoUI) {
    info->Init();
  }
}

void EmpireAndRankUI::SetControllerButtons(bool active) {
  for (const Ref<Node>& button : ewarControllerBtns) button->active(active);
}

// Does nothing unless the view was open, so a spare call cannot switch the controller buttons back
// on while the history shows.
void EmpireAndRankUI::HideActivityFlags() {
  if (!std::exchange(mDisplayFlags, false)) return;
  SetControllerButtons(true);
  goActivityFlags->active(false);
}

void EmpireAndRankUI::HideActivityHistory() {
  if (!std::exchange(mDisplayHistory, false)) return;
  txtWarRecord->text("");
  m_PlayerDetailTip->node().active(false);
  SetControllerButtons(true);
  ClearEWarCards();
}

void EmpireAndRankUI::LoadBadgeList() {
  // The ids are compared without regard to case. The result must be set before HideFlagCards
  // below, which passes it to the cards.
  mIsMyUnion = text::lower(player().GuildInfo->GuildID) == text::lower(mEmpireData->GuildID);
  const auto request = std::make_shared<EWarGetBadgeListEvent>();
  HideFlagCards();  // those of the alliance shown before
  request->SetUnionId(mEmpireData->GuildID);
  askBackendForAnyAnswer(request, {this, &EmpireAndRankUI::OnSnsGetBadgeListReceived});
}

void EmpireAndRankUI::OnSnsGetBadgeListReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto request = std::dynamic_pointer_cast<EWarGetBadgeListEvent>(evt);
  const auto reply = request ? request->Data() : nullptr;
  if (!reply) return;
  // On an error the rewards loaded earlier stay in mRewards and the cards are left as they are.
  if (reply->code != 0) return SnsGlobal::instance()->PopupUnkowError(reply->code);
  // Kept before InitFlags reads it; GetRewards later looks up claimed badges in it too.
  mRewards = reply;
  InitFlags();
  txtAwardsHint->text(LangMappingKeys::GetString(reply->bagde_list.empty() ? "EWar_LblEmptyHint"
                                                                           : "EWar_LblLoseHint"));
}

void EmpireAndRankUI::InitFlags() {
  if (!mRewards || mFlagCards.empty()) return;
  // All cards are reset first because the loop may not reach them all: with 3 badges and 5 cards,
  // the last two stay unreached.
  HideFlagCards();
  mFlagCards[0]->SetFirstReward(mRewards->first_reward);
  const auto& badges = mRewards->bagde_list;
  for (int i = 0; i < std::min<int>(std::ssize(badges), std::ssize(mFlagCards)); ++i) {
    // The third argument tells whether another badge follows: for 3 badges it is true, true,
    // false.
    mFlagCards[i]->Init(badges[i], {this, &EmpireAndRankUI::LoadEWarRewards},
                        i + 1 < std::ssize(badges), mIsMyUnion);
  }
  if (mRewardGrid) mRewardGrid->layout();
  LayOut();
}

void EmpireAndRankUI::HideFlagCards() {
  for (const auto& card : mFlagCards) card->SetUnreached(mIsMyUnion);
}

// With more than one reward a window opens, and it is given the same callback as the direct
// request. With one reward or none the request goes out at once.
void EmpireAndRankUI::LoadEWarRewards(const std::shared_ptr<EWarData::FlagRewards>& flag) {
  if (flag->rewards.size() > 1) {
    const Ref<Node> parent = node().parent();
    constexpr float inFront = -100;
    return EWar::EWarUIGetRewards::Open(parent, inFront, flag,
                                        {this, &EmpireAndRankUI::OnSnsRewardsReceived});
  }
  const auto request = std::make_shared<EWarSendBadgeRewardEvent>();
  request->SetIndex(flag->index);
  askBackendFor(request, {this, &EmpireAndRankUI::OnSnsRewardsReceived});
}

void EmpireAndRankUI::OnSnsRewardsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto request = std::dynamic_pointer_cast<EWarSendBadgeRewardEvent>(evt);
  const auto reply = request ? request->Data() : nullptr;
  if (!reply) return;
  // The badge may no longer be in the list, for instance after another alliance's list was loaded;
  // then only the tip is shown.
  if (const auto flag = GetRewards(reply->index)) {
    flag->can_reward = 0;
    flag->NotifyChanged();
  }
  showTip(LangMappingKeys::EWar_RewardHint());
}

std::shared_ptr<EWarData::FlagRewards> EmpireAndRankUI::GetRewards(int index) const {
  if (!mRewards) return nullptr;
  const auto& badges = mRewards->bagde_list;
  // Searches by the badge's own index field, not by its position in the list. Null if no list is
  // loaded or none matches.
  const auto flag = std::ranges::find(badges, index, &EWarData::FlagRewards::index);
  return flag == badges.end() ? nullptr : *flag;
}

// The reply may come after the view was closed; without the flag, history cards would appear on
// another page.
void EmpireAndRankUI::OnSnsLoadedHistoryTrigger() {
  if (mDisplayHistory) FillEWarHistory();
}

void EmpireAndRankUI::FillEWarHistory() {
  // Cleared before the checks, so a failed load leaves no cards of an earlier one.
  ClearEWarCards();
  const auto& past = EWar::EWarDataManager::Instance()->HistoryData();
  if (!past || past->code != 0) return;
  const EWarData::UnionData& own = past->my_union;
  txtWarRecord->text(text::format(LangMappingKeys::EWar_record(),
                                  {std::to_string(own.win), std::to_string(own.best_win_streak),
                                   std::to_string(own.win_streak)}));
  // The hint is for an alliance without any wars; its text is set in either case but shows only
  // then.
  m_PlayerDetailTip->node().active(past->history.empty());
  m_PlayerDetailTip->text(LangMappingKeys::GetString("EWar_LblEmptyHint"));
  for (const auto& war : past->history) {
    const Ref<EWar::EWarHistoryCard> card =
        QuvUIUtility::CreateInstance(pfbEWarHistory.get(), pfbEWarHistory->node().parent());
    card->node().active(true);
    card->Init(war);
    card->RefreshUI();
    // Remembered so that ClearEWarCards can destroy exactly these copies and leave the template
    // alone.
    mEWarCards.push_back(card);
  }
  LayOut();
  if (mHistoryGrid) mHistoryGrid->layout();
}

// The list is emptied before the nodes are destroyed, so no card is kept for a second call.
void EmpireAndRankUI::ClearEWarCards() {
  for (const auto& card : std::exchange(mEWarCards, {})) {
    if (card) card->node().destroy();
  }
}
