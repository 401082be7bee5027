/*
 * Defines the battle-related members of UIChampionshipVsView; the class description and its
 * handler list are in UIChampionshipVsView.cpp.
 */
#include "modes/UIChampionshipVsView.h"

namespace Championship {

// text and bts are both optional, so each must be tested before its value is read.
void UIChampionshipVsView::OnFileDownloadFinished(const std::string& /*fName*/,
                                                  const std::optional<std::string>& /*text*/,
                                                  const std::optional<std::string>& /*bts*/,
                                                  const Value& /*args*/) {
  NOT_BUILT();
}

void UIChampionshipVsView::OnMapEditorClick(Node* /*go*/) { NOT_BUILT(); }

void UIChampionshipVsView::OnGoBattleClick(Node* /*go*/) { NOT_BUILT(); }

// Takes position data directly, while OnMapEditorClick and OnGoBattleClick take a Node.
void UIChampionshipVsView::OnReplayClick(const PositionPtr& /*dt*/) { NOT_BUILT(); }

void UIChampionshipVsView::OnChampionshipMapViewTrigger(
    const std::shared_ptr<ChampionBattleData>& /*dt*/) {
  NOT_BUILT();
}

bool UIChampionshipVsView::CheckMustArmy() const { NOT_BUILT(); }

bool UIChampionshipVsView::CheckIncludeArmy() const { NOT_BUILT(); }

// The confirm result comes as text, separately from the purchase data, which arrives as
// ChampionBuyData in OnBuyChallengeReceived.
void UIChampionshipVsView::OnBuyChallengeConfirm(const std::string& /*result*/) { NOT_BUILT(); }

void UIChampionshipVsView::OnBuyChallengeReceived(const std::shared_ptr<ChampionBuyData>& /*dt*/) {
  NOT_BUILT();
}

void UIChampionshipVsView::StartReplay(const std::string& /*log*/) { NOT_BUILT(); }

}  // namespace Championship
