/*
 * Declares the championship battle view as an engine Component.
 */
#pragma once

#include "engine/object/Component.h"

namespace Championship {

class UIChampionshipBattleView : public Component {
 public:
  DESCRIBED(UIChampionshipBattleView)
};

}  // namespace Championship
