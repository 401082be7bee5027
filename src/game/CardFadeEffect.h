/*
 * Declares CardFadeEffect and CardFlyEffect, two Components independent of each other.
 */
#pragma once

#include "engine/object/Component.h"

class CardFadeEffect : public Component {
 public:
  DESCRIBED(CardFadeEffect)
};

class CardFlyEffect : public Component {
 public:
  DESCRIBED(CardFlyEffect)
};
