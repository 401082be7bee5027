// The bracket up to the quarter-finals, in two groups.
#pragma once

#include "modes/UIChampionshipVsView.h"

namespace Championship {

// Inherits the shared bracket behaviour and adds the knockout cards, the two group roots and
// paging.
class UIChampionshipVs16 : public UIChampionshipVsView {
 public:
  static constexpr const char* UIResName = "UIChampionshipVs16";
  // Used for pet data unless the battle kind is CrossChampion, in which case Open takes
  // UIPetCrossResName.
  static constexpr const char* UIPetResName = "UIChampionshipVs1602";
  static constexpr const char* UIPetCrossResName = "UICrossChampionVs16";

  CardList knockoutCards;
  Ref<Node> knockoutRoot;
  // InitMatchGroupPhase keeps one of these active and the other inactive, except in QuarterFinal,
  // when it leaves both as they are.
  Ref<Node> group16Root, group32Root;
  // Gives the paging order for the group buttons, which wrap at both ends; an empty list makes
  // them do nothing.
  std::vector<GroupPhase> round16{GroupPhase::Group16, GroupPhase::Group32};

  static Ref<UIChampionshipVs16> Open(const std::shared_ptr<ChampionshipScoreBoardData>& dt);
  static void Close();
  static Ref<UIChampionshipVs16> Show();  // again, after a visit to an opponent

  void Init(const std::shared_ptr<ChampionshipScoreBoardData>& dt) override;
  void OnDescClick(Node* go) override;
  void InitView() override;
  void InitMatchGroupPhase() override;
  void OnGroupPreClick();
  void OnGroupNextClick();

  void onDestroy() override;
  DESCRIBED(UIChampionshipVs16)
};

}  // namespace Championship
