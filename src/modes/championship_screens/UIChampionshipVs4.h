// The bracket from the quarter-finals on, up to the champion.
#pragma once

#include "modes/championship_screens/UIChampionshipVsView.h"

namespace Championship {

class UIChampionshipVs4 : public UIChampionshipVsView {
 public:
  static constexpr const char* UIResName = "UIChampionshipVs4";
  static constexpr const char* UIPetResName = "UIChampionshipVs402";
  static constexpr const char* UIPetCrossResName = "UICrossChampionVs4";

  // ShowCards fills these and clears those without a position.
  CardList quarterFinalCards;
  // Read for the champion once quarterFinalCards are filled. ShowCards reaches it only if it is in
  // that list as well. It may be absent.
  Ref<UIChampionshipCard> championshipCard;
  Ref<Node> cfxChampionship;

  void Init(const BoardPtr& dt) override;
  void InitView() override;
  void InitMatchGroupPhase() override;
  // Called from the base's click handler, so the effect is hidden there too. An empty result
  // leaves the effect untouched.
  Ref<UIPopupMyBattleView> OnMyBattleViewOpen(const PositionPtr& winner,
                                              const PositionPtr& loser) override;
  Ref<UIPopupBattleLogView> OnBattleLogViewOpen(const PositionPtr& winner,
                                                const PositionPtr& loser) override;

 private:
  void ShowChampionshipCfx();  // when there is a champion; hidden behind pop-ups

  // Decided in InitView: the last round is reached and a player holds the champion's place.
  bool bShowCfxChampionShip = false;
  DESCRIBED(UIChampionshipVs4)
};

}  // namespace Championship
