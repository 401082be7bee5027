/*
 * Declares the common base of the championship bracket views and its GroupPhase enum.
 */
#pragma once

#include "engine/object/Component.h"

namespace Championship {

class UIChampionshipVsView : public Component {
 public:
  enum class GroupPhase : int {};
  DESCRIBED(UIChampionshipVsView)
};

}  // namespace Championship
