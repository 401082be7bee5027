// The end of a championship battle for a base: stars, damage, the troops that were used, and the
// time that was left by the server's count.
#pragma once

#include "engine/object/Component.h"

class Label;
class Node;
class SoldierCard_Camp;

namespace Championship {

class UIChampionshipResult : public Component {
 public:
  static constexpr const char* UIResName = "UIChampionshipResult";

  Ref<Label> txtResult, txtDestroy, txtLeftTime;
  std::vector<Ref<Node>> stars;
  Ref<Node> tsfTroops;

  static Ref<UIChampionshipResult> Open(int star,
                                        const std::vector<Ref<SoldierCard_Camp>>& consumeCards,
                                        int percent);
  static void SetBattleTime(int use_time);  // before it opens, or while it is open
  static void ClearBattleTime();
  void OnReturnHomeClick();

 private:
  void InitView(int star, const std::vector<Ref<SoldierCard_Camp>>& cards, int percent);
  DESCRIBED(UIChampionshipResult)
};

}  // namespace Championship
