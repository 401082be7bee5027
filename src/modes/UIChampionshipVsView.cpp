/*
 * Describes the common base of UIChampionshipVs16 and UIChampionshipVs4, a Component that also
 * implements IFileDownload. Both derived views call the base Init, InitView and
 * InitMatchGroupPhase first and then add their own steps. Some of the handlers listed here are
 * defined in UIChampionshipVsView_Battle.cpp, so renaming one means changing both places.
 */
#include "modes/UIChampionshipVsView.h"

namespace Championship {

DESCRIBE(UIChampionshipVsView, Component, ZVTools::IFileDownload) {
  PARTS(txtTitle, txtDesc, txtGroup, txtNextStatusTime, strRounds, btnMyBattle, popupPosition);
  HANDLERS(OnCloseClick, OnMyBattleClick, OnMatchDescClick, OnRuleDescClick, OnInfoClick,
           OnMapEditorClick, OnGoBattleClick, OnReplayClick, OnChampionshipMapViewTrigger);
}

// Both derived views set mGroup right after this call, so a group chosen here would be replaced.
void UIChampionshipVsView::Init(const std::shared_ptr<ChampionshipScoreBoardData>& /*dt*/) {
  NOT_BUILT();
}

void UIChampionshipVsView::InitView() { NOT_BUILT(); }

// Runs before the derived steps, so UIChampionshipVs4 may overwrite txtGroup afterwards when the
// season has ended.
void UIChampionshipVsView::InitMatchGroupPhase() { NOT_BUILT(); }

// Callers must accept an empty Ref, as UIChampionshipVs4 does. winner and loser have the same
// type, so swapping them still compiles.
Ref<UIPopupMyBattleView> UIChampionshipVsView::OnMyBattleViewOpen(const PositionPtr& /*winner*/,
                                                                  const PositionPtr& /*loser*/) {
  NOT_BUILT();
}

// The result follows the same rule as OnMyBattleViewOpen: it may be empty and has to be tested
// before use.
Ref<UIPopupBattleLogView> UIChampionshipVsView::OnBattleLogViewOpen(const PositionPtr& /*winner*/,
                                                                    const PositionPtr& /*loser*/) {
  NOT_BUILT();
}

void UIChampionshipVsView::OnCloseClick() { NOT_BUILT(); }

void UIChampionshipVsView::OnMyBattleClick() { NOT_BUILT(); }

void UIChampionshipVsView::OnMatchDescClick() { NOT_BUILT(); }

void UIChampionshipVsView::OnRuleDescClick() { NOT_BUILT(); }

void UIChampionshipVsView::OnInfoClick() { NOT_BUILT(); }

UIChampionshipVsView::PositionPtr UIChampionshipVsView::GetPlayerPosition(
    const PositionList& /*srcLst*/, const std::string& /*cid*/) {
  NOT_BUILT();
}

// Unlike GetPlayerPosition, this lookup also takes a round, and its string is a uid rather than a
// cid.
UIChampionshipVsView::PositionPtr UIChampionshipVsView::GetOppoPositionData(
    const PositionList& /*srcLst*/, const std::string& /*uid*/, int /*round*/) {
  NOT_BUILT();
}

std::shared_ptr<QelPet::PlayerInfo> UIChampionshipVsView::GetPlayerInfo(
    const std::vector<std::shared_ptr<QelPet::PlayerInfo>>& /*srcLst*/,
    const std::string& /*uid*/) {
  NOT_BUILT();
}

Ref<UIChampionshipCard> UIChampionshipVsView::GetChampionshipCard(const CardList& /*srcLst*/,
                                                                  const std::string& /*id*/) {
  NOT_BUILT();
}

// The static Open methods of both derived views call this without an object, so it must stay
// static.
void UIChampionshipVsView::ClearPositionView(const CardList& /*srcLst*/) { NOT_BUILT(); }

// Both derived OnDescClick overrides pass the clicked node straight to this method.
void UIChampionshipVsView::ShowBattleOfCard(Node* /*go*/) { NOT_BUILT(); }

// UIChampionshipVs16 pages between Group16 and Group32, while UIChampionshipVs4 stays on
// QuarterFinal.
DESCRIBE_ENUM(UIChampionshipVsView::GroupPhase) { MEMBERS(None, Group16, Group32, QuarterFinal); }

}  // namespace Championship
