/*
 * Declares the pet championship result view as an engine Component.
 */
#pragma once

#include "engine/object/Component.h"

namespace Championship {

class UIPetChampionshipResult : public Component {
 public:
  DESCRIBED(UIPetChampionshipResult)
};

}  // namespace Championship
