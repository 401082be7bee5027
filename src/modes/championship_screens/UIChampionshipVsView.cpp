/*
 * Runs the screen of a bracket, whatever part of it a derived class shows. Open creates or reuses
 * the one live view, then calls Init, which stores the board, and InitView, which reads it.
 * Derived classes extend these and use ShowCards to match cards to positions by id. Clicks look up
 * two positions of the same round in the board's list and pass them to a pop-up. Closing goes
 * through the window queue where Open entered the node.
 */
#include "modes/championship_screens/UIChampionshipVsView.h"

#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "modes/championship/ChampionshipManager.h"
#include "modes/championship/ChampionshipScoreBoardData.h"
#include "modes/championship_screens/UIChampionshipBattleView.h"
#include "modes/championship_screens/UIChampionshipCard.h"
#include "modes/championship_screens/UIChampionshipPopupView.h"
#include "modes/championship_screens/UIPopupBattleLogView.h"
#include "modes/championship_screens/UIPopupMyBattleView.h"
#include "pet_modes/cards/UIPetPopupDesc.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerInfo.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"
#include "ui/windows/UICustomQueueManager.h"

namespace Championship {

using Conf::LangMappingKeys;

DESCRIBE(UIChampionshipVsView, Component, ZVTools::IFileDownload) {
  PARTS(txtTitle, txtDesc, txtGroup, txtNextStatusTime, strRounds, btnMyBattle, popupPosition);
  HANDLERS(OnCloseClick, OnDescClick, OnMyBattleClick, OnMatchDescClick, OnRuleDescClick,
           OnInfoClick, OnMapEditorClick, OnGoBattleClick, OnReplayClick,
           OnChampionshipMapViewTrigger);
}

UIChampionshipVsView* UIChampionshipVsView::Open(const Type& kind, const TemplateNames& names,
                                                 const BoardPtr& dt) {
  // A live bracket of another kind has to go first; one of the same kind is kept and filled anew.
  if (*live<UIChampionshipVsView> && !(*live<UIChampionshipVsView>)->type().is(kind)) Close();
  if (!*live<UIChampionshipVsView>) {
    // The type of the board decides between players and pets; the battle kind only tells the two
    // pet templates apart.
    const bool pets = dynamic_cast<PetQualifierScoreBoardData*>(dt.get());
    const bool all = QelPet::PetManager::Instance()->BattleSk() == QelPet::EBattleSk::CrossChampion;
    const Ref<Node> made = QuvUIUtility::NewUI(nullptr, screenLayer(), ChampionshipManager::AB_Res,
                                               !pets ? names.players
                                               : all ? names.petsOfAllServers
                                                     : names.pets);
    if (!made) return nullptr;
    *live<UIChampionshipVsView> = dynamic_cast<UIChampionshipVsView*>(made->get(kind));
  }
  UIChampionshipVsView* const view = live<UIChampionshipVsView>->get();
  view->node().active(true);
  // The order matters: InitView reads the data that Init stores.
  view->Init(dt);
  view->InitView();
  QuvUI::UICustomQueueManager::Instance()->Add(&view->node());
  return view;
}

void UIChampionshipVsView::Close() {
  if (*live<UIChampionshipVsView>) (*live<UIChampionshipVsView>)->OnCloseClick();
  *live<UIChampionshipVsView> = nullptr;
}

// Brings back the hidden bracket as it was, without loading or filling it again. Does nothing more
// than close the battle view when no bracket is live.
void UIChampionshipVsView::Show() {
  UIChampionshipBattleView::Close();
  if (*live<UIChampionshipVsView>) (*live<UIChampionshipVsView>)->node().active(true);
}

void UIChampionshipVsView::Init(const BoardPtr& dt) {
  mData = dt;
  // Virtual, and it reads mData, so the data must be set before.
  InitMatchGroupPhase();
}

void UIChampionshipVsView::InitView() {
  // Hidden first, so that a reused view shows no old button when the data is missing and the
  // method returns early.
  btnMyBattle->active(false);
  if (!mData || mData->positionList.empty() || !mData->season) return;
  const SeasonInfo& season = *mData->season;
  // A round outside strRounds has no name: with four entries, 3 is the last that gives one and 4
  // gives an empty text.
  const std::string round = season.round >= 0 && season.round < std::ssize(strRounds)
                                ? LangMappingKeys::GetStringEx(strRounds[season.round])
                                : "";
  const std::string& own = player().GUID;
  const bool over = season.round >= cChampionshipRound;
  // Offered only to a player who has a place in the current round, and not after the last one.
  btnMyBattle->active(!over && GetOppoPositionData(mData->positionList, own, season.round));
  if (over) {
    txtNextStatusTime->text("");
  } else {
    const auto status = static_cast<SeasonStatusSk>(season.status);
    // Statuses other than Battle and Buffer get the text for getting ready.
    const char* const format = status == SeasonStatusSk::Battle   ? "Championship_Fmt_Battle"
                               : status == SeasonStatusSk::Buffer ? "Championship_Fmt_Result"
                                                                  : "Championship_Fmt_Ready";
    auto* const countdown = QuvUI::AutoRefreshCoolDown::AddCoolDown(txtNextStatusTime.get());
    // The name of the round goes into the text that stands before the countdown.
    countdown->SetPreText(text::format(LangMappingKeys::GetString(format), {round}));
    countdown->SetEndTime(season.endTime);
  }
  txtTitle->key(season.title);
  // Without a name the description keeps what it had.
  if (!round.empty()) txtDesc->text(round);
}

// For Group16 the heading is the name of the half, four spaces and the icon's title. Outside the
// two groups it is the title alone, and without an icon that part is empty.
void UIChampionshipVsView::InitMatchGroupPhase() {
  const std::string half = mGroup == GroupPhase::Group16   ? "赛区一"
                           : mGroup == GroupPhase::Group32 ? "赛区二"
                                                           : "";
  const std::string group = half.empty() ? "" : LangMappingKeys::GetStringEx(half) + "    ";
  const auto icon = mData->icon ? mData->icon->custom_icon : nullptr;
  txtGroup->text(group + (icon ? LangMappingKeys::GetStringEx(icon->title) : ""));
}

// The pop-up becomes a child of this screen. Its replay, map and start buttons lead back to
// handlers here. Derived classes override this to add to it, so a failed opening is reported with
// an empty reference.
Ref<UIPopupMyBattleView> UIChampionshipVsView::OnMyBattleViewOpen(const PositionPtr& winner,
                                                                  const PositionPtr& loser) {
  using View = UIPopupMyBattleView;
  const bool pets = ChampionshipManager::Current()->IsPetBattle();
  const Ref<View> popup = UIPopupBaseBattleView::Open<View>(
      &node(), pets ? View::UIPetChampionResName : View::UIResName);
  if (!popup) return {};
  popup->node().localPosition(popupPosition);
  popup->Init(winner, loser, mData->season, {this, &UIChampionshipVsView::OnReplayClick});
  ClickListener::of(*popup->btnMap).click = {this, &UIChampionshipVsView::OnMapEditorClick};
  ClickListener::of(*popup->btnStartBattle).click = {this, &UIChampionshipVsView::OnGoBattleClick};
  return popup;
}

Ref<UIPopupBattleLogView> UIChampionshipVsView::OnBattleLogViewOpen(const PositionPtr& winner,
                                                                    const PositionPtr& loser) {
  using View = UIPopupBattleLogView;
  // Pet battles have a template of their own for the same view class.
  const bool pets = ChampionshipManager::Current()->IsPetBattle();
  const Ref<View> popup = UIPopupBaseBattleView::Open<View>(
      &node(), pets ? View::UIPetChampionResName : View::UIResName);
  if (!popup) return {};
  popup->node().localPosition(popupPosition);
  popup->Init(winner, loser, {this, &UIChampionshipVsView::OnReplayClick});
  return popup;
}

// Also used by Close, so the button and the code take the same way out of the queue.
void UIChampionshipVsView::OnCloseClick() {
  QuvUI::UICustomQueueManager::Instance()->Remove(&node(), true, true);
}

void UIChampionshipVsView::OnMyBattleClick() {
  const std::string& own = player().GUID;
  // Despite the names, mWinner is here the player's own place and mLoser that of his opponent,
  // whatever the result.
  mWinner = GetOppoPositionData(mData->positionList, own, mData->season->round);
  if (!mWinner) return showTip(LangMappingKeys::GetStringEx("out match, join next match!"));
  // Searched in the same round, as the opponent may have places in others. It is null when he has
  // none there.
  mLoser = GetOppoPositionData(mData->positionList, mWinner->oppo_uid, mWinner->round);
  OnMyBattleViewOpen(mWinner, mLoser);
}

void UIChampionshipVsView::OnMatchDescClick() {
  UIChampionshipPopupView::Open(&node(), "UIPopupMatchDesc", nullptr)
      ->node()
      .localPosition(popupPosition);
}

void UIChampionshipVsView::OnRuleDescClick() {
  UIChampionshipPopupView::Open(&node(), "UIPopupRuleDesc", nullptr)
      ->node()
      .localPosition(popupPosition);
}

void UIChampionshipVsView::OnInfoClick() {
  // The page describes pet championships only, so in other kinds the click has no effect.
  if (!ChampionshipManager::Current()->IsPetBattle()) return;
  QelPet::UIPetPopupDesc::Open(node().parent(), QelPet::UIPetPopupDesc::UIResPetChampionName,
                               nullptr);
}

// Gives an empty T when nothing fits, so callers test the result instead of an iterator. With
// several matches the earliest counts.
template <class T, class Fits>
static T first(const std::vector<T>& list, const Fits& fits) {
  const auto found = std::ranges::find_if(list, fits);
  return found == list.end() ? T() : *found;
}

UIChampionshipVsView::PositionPtr UIChampionshipVsView::GetPlayerPosition(
    const PositionList& srcLst, const std::string& cid) {
  return first(srcLst, [&](const auto& position) { return position->id == cid; });
}

// The uid alone is not enough: whoever reached round 2 can have an entry for round 1 as well. In
// spite of the name it finds the place of the uid it is given; for an opponent the caller passes
// oppo_uid.
UIChampionshipVsView::PositionPtr UIChampionshipVsView::GetOppoPositionData(
    const PositionList& srcLst, const std::string& uid, int round) {
  return first(srcLst, [&](const auto& position) {
    return position->uid == uid && position->round == round;
  });
}

std::shared_ptr<QelPet::PlayerInfo> UIChampionshipVsView::GetPlayerInfo(
    const std::vector<std::shared_ptr<QelPet::PlayerInfo>>& srcLst, const std::string& uid) {
  return first(srcLst, [&](const auto& player) { return player->uid == uid; });
}

Ref<UIChampionshipCard> UIChampionshipVsView::GetChampionshipCard(const CardList& srcLst,
                                                                  const std::string& id) {
  return first(srcLst, [&](const auto& card) { return card->id == id; });
}

void UIChampionshipVsView::ClearPositionView(const CardList& srcLst) {
  for (const Ref<UIChampionshipCard>& card : srcLst) card->ClearView();
}

void UIChampionshipVsView::ShowCards(const CardList& cards, bool ownReplaysOnly) {
  // Cards that get no position below would otherwise keep the player of an earlier filling.
  ClearPositionView(cards);
  for (const Ref<UIChampionshipCard>& card : cards) {
    if (card->btnDesc) {
      ClickListener::of(*card->btnDesc).click = {this, &UIChampionshipVsView::OnDescClick};
    }
    if (const PositionPtr position = GetPlayerPosition(mData->positionList, card->id)) {
      // Set before RefreshView, which asks the season about replays while it colours the button.
      position->ShowReplayForMe(ownReplaysOnly);
      card->RefreshView(position);
    } else {
      // An empty place can still have a battle to show, since the button follows replay_uid and
      // not the holder. ClearView does not touch it.
      card->SetDescStatus();
    }
  }
}

void UIChampionshipVsView::OnDescClick(Node* go) {
  // The listener reports the button; the card is the component on its parent.
  const auto* const card = go->parent()->get<UIChampionshipCard>();
  const ChampionshipManager& season = *ChampionshipManager::Current();
  // The same test that turns the button gray. It is repeated because a gray button still has its
  // listener.
  if (!card || !season.CanShowReplay(card->id, card->replay_uid)) return;
  // Here replay_uid names a place. Its holder gives the opponent's uid and the round, and these
  // two find the other side.
  const PositionPtr one = season.GetPlayerPosition(card->replay_uid);
  const PositionPtr other =
      one ? GetOppoPositionData(mData->positionList, one->oppo_uid, one->round) : nullptr;
  if (!other) return;
  // The pop-up takes the winner first. If is_win is 0 for one and 1 for the other, they are
  // swapped; if the other has not won, one goes first even when the battle is undecided.
  const bool otherWon = other->is_win == static_cast<int>(BattleResultSk::Win);
  OnBattleLogViewOpen(otherWon ? other : one, otherWon ? one : other);
}

DESCRIBE_ENUM(UIChampionshipVsView::GroupPhase) { MEMBERS(None, Group16, Group32, QuarterFinal); }

}  // namespace Championship
