#include "modes/UIChampionshipVs16.h"

namespace Championship {

DESCRIBE(UIChampionshipVs16, UIChampionshipVsView) {
  PARTS(knockoutCards, knockoutRoot, group16Root, group32Root, round16);
  HANDLERS(OnGroupPreClick, OnGroupNextClick);
}

Ref<UIChampionshipVs16> UIChampionshipVs16::Open(
    const std::shared_ptr<ChampionshipScoreBoardData>& /*dt*/) {
  NOT_BUILT();
}

void UIChampionshipVs16::Close() { NOT_BUILT(); }

Ref<UIChampionshipVs16> UIChampionshipVs16::Show() { NOT_BUILT(); }

void UIChampionshipVs16::Init(const std::shared_ptr<ChampionshipScoreBoardData>& /*dt*/) {
  NOT_BUILT();
}

void UIChampionshipVs16::OnDescClick(Node* /*go*/) { NOT_BUILT(); }

void UIChampionshipVs16::InitView() { NOT_BUILT(); }

void UIChampionshipVs16::InitMatchGroupPhase() { NOT_BUILT(); }

void UIChampionshipVs16::OnGroupPreClick() { NOT_BUILT(); }

void UIChampionshipVs16::OnGroupNextClick() { NOT_BUILT(); }

void UIChampionshipVs16::onDestroy() { NOT_BUILT(); }

}  // namespace Championship
