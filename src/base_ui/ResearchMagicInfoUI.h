/*
 * Declares the two components, each described to the engine through DESCRIBED.
 */
#pragma once

#include "engine/object/Component.h"

class ResearchInfoMessage : public Component {
 public:
  DESCRIBED(ResearchInfoMessage)
};

class ResearchMagicInfoUI : public Component {
 public:
  DESCRIBED(ResearchMagicInfoUI)
};
