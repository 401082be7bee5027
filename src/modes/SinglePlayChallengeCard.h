/*
 * Declares the single-play challenge card as an engine Component.
 */
#pragma once

#include "engine/object/Component.h"

class SinglePlayChallengeCard : public Component {
 public:
  DESCRIBED(SinglePlayChallengeCard)
};
