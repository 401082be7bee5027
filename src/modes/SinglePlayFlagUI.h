/*
 * Declares the single-play flag UI as an engine Component.
 */
#pragma once

#include "engine/object/Component.h"

class SinglePlayFlagUI : public Component {
 public:
  DESCRIBED(SinglePlayFlagUI)
};
