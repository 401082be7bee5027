#include "modes/UIChampionshipVs4.h"

namespace Championship {

DESCRIBE(UIChampionshipVs4, UIChampionshipVsView) {
  PARTS(quarterFinalCards, championshipCard, cfxChampionship);
}

Ref<UIChampionshipVs4> UIChampionshipVs4::Open(
    const std::shared_ptr<ChampionshipScoreBoardData>& /*dt*/) {
  NOT_BUILT();
}

void UIChampionshipVs4::Close() { NOT_BUILT(); }

Ref<UIChampionshipVs4> UIChampionshipVs4::Show() { NOT_BUILT(); }

void UIChampionshipVs4::Init(const std::shared_ptr<ChampionshipScoreBoardData>& /*dt*/) {
  NOT_BUILT();
}

void UIChampionshipVs4::OnDescClick(Node* /*go*/) { NOT_BUILT(); }

void UIChampionshipVs4::InitView() { NOT_BUILT(); }

void UIChampionshipVs4::InitMatchGroupPhase() { NOT_BUILT(); }

Ref<UIPopupMyBattleView> UIChampionshipVs4::OnMyBattleViewOpen(const PositionPtr& /*winner*/,
                                                               const PositionPtr& /*loser*/) {
  NOT_BUILT();
}

Ref<UIPopupBattleLogView> UIChampionshipVs4::OnBattleLogViewOpen(const PositionPtr& /*winner*/,
                                                                 const PositionPtr& /*loser*/) {
  NOT_BUILT();
}

void UIChampionshipVs4::onDestroy() { NOT_BUILT(); }

void UIChampionshipVs4::ShowChampionshipCfx() { NOT_BUILT(); }

}  // namespace Championship
