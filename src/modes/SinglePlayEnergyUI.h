/*
 * Declares the single-play energy UI as an engine Component.
 */
#pragma once

#include "engine/object/Component.h"

class SinglePlayEnergyUI : public Component {
 public:
  DESCRIBED(SinglePlayEnergyUI)
};
