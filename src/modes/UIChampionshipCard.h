/*
 * Declares the championship player card as an engine Component.
 */
#pragma once

#include "engine/object/Component.h"

namespace Championship {

class UIChampionshipCard : public Component {
 public:
  DESCRIBED(UIChampionshipCard)
};

}  // namespace Championship
