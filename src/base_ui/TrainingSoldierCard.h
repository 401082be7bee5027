/*
 * Declares the two queue cards as components described through DESCRIBED.
 */
#pragma once

#include "engine/object/Component.h"

class TrainingMagicCard : public Component {
 public:
  DESCRIBED(TrainingMagicCard)
};

class TrainingSoldierCard : public Component {
 public:
  DESCRIBED(TrainingSoldierCard)
};
