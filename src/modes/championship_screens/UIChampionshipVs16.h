// The bracket up to the quarter-finals, in two groups.
#pragma once

#include "modes/championship_screens/UIChampionshipVsView.h"

namespace Championship {

class UIChampionshipVs16 : public UIChampionshipVsView {
 public:
  static constexpr const char* UIResName = "UIChampionshipVs16";
  static constexpr const char* UIPetResName = "UIChampionshipVs1602";
  static constexpr const char* UIPetCrossResName = "UICrossChampionVs16";

  // Cards of both groups; each finds its position by its id.
  CardList knockoutCards;
  Ref<Node> knockoutRoot;
  Ref<Node> group16Root, group32Root;
  // The order of paging, which wraps at both ends. With an empty list the paging buttons do
  // nothing.
  std::vector<GroupPhase> round16{GroupPhase::Group16, GroupPhase::Group32};

  void Init(const BoardPtr& dt) override;
  void InitView() override;
  // The base Init calls this too, before Group16 has been chosen.
  void InitMatchGroupPhase() override;
  void OnGroupPreClick();
  void OnGroupNextClick();
  DESCRIBED(UIChampionshipVs16)
};

}  // namespace Championship
