/*
 * Declares the championship result view as an engine Component.
 */
#pragma once

#include "engine/object/Component.h"

namespace Championship {

class UIChampionshipResult : public Component {
 public:
  DESCRIBED(UIChampionshipResult)
};

}  // namespace Championship
