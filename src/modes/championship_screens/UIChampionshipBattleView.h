// Stands beside the base of a championship opponent, with the button that begins the battle.
#pragma once

#include "engine/object/Component.h"

namespace Championship {

struct PlayerPosition;

class UIChampionshipBattleView : public Component {
 public:
  static constexpr const char* UIResName = "UIChampionshipBattleView";

  // None when this kind of championship has no bases.
  static Ref<UIChampionshipBattleView> Open(const std::shared_ptr<PlayerPosition>& player);
  static void Close();
  void OnBattleClick();
  void OnChampionshipBattleTrigger();

 private:
  std::shared_ptr<PlayerPosition> mPlayer;
  DESCRIBED(UIChampionshipBattleView)
};

}  // namespace Championship
