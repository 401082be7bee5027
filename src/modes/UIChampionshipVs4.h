// The bracket from the quarter-finals on, up to the champion.
#pragma once

#include "modes/UIChampionshipVsView.h"

namespace Championship {

class UIChampionshipVs4 : public UIChampionshipVsView {
 public:
  static constexpr const char* UIResName = "UIChampionshipVs4";
  static constexpr const char* UIPetResName = "UIChampionshipVs402";
  static constexpr const char* UIPetCrossResName = "UICrossChampionVs4";

  CardList quarterFinalCards;
  Ref<UIChampionshipCard> championshipCard;
  Ref<Node> cfxChampionship;

  static Ref<UIChampionshipVs4> Open(const std::shared_ptr<ChampionshipScoreBoardData>& dt);
  static void Close();
  static Ref<UIChampionshipVs4> Show();  // again, after a visit to an opponent

  void Init(const std::shared_ptr<ChampionshipScoreBoardData>& dt) override;
  void OnDescClick(Node* go) override;
  void InitView() override;
  void InitMatchGroupPhase() override;
  Ref<UIPopupMyBattleView> OnMyBattleViewOpen(const PositionPtr& winner,
                                              const PositionPtr& loser) override;
  Ref<UIPopupBattleLogView> OnBattleLogViewOpen(const PositionPtr& winner,
                                                const PositionPtr& loser) override;

  void onDestroy() override;

 private:
  void ShowChampionshipCfx();  // when there is a champion; hidden behind pop-ups

  bool bShowCfxChampionShip = false;
  DESCRIBED(UIChampionshipVs4)
};

}  // namespace Championship
