/*
 * Declares the promotion view and the demotion view as separate components, neither derived from
 * the other.
 */
#pragma once

#include "engine/object/Component.h"

class UpwardsCongratulationViewUI : public Component {
 public:
  DESCRIBED(UpwardsCongratulationViewUI)
};

class UpwardsDemotionViewUI : public Component {
 public:
  DESCRIBED(UpwardsDemotionViewUI)
};
