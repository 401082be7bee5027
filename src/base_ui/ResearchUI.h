/*
 * Declares the card and the panel, both described through DESCRIBED.
 */
#pragma once

#include "engine/object/Component.h"

class ResearchItemCard : public Component {
 public:
  DESCRIBED(ResearchItemCard)
};

class ResearchUI : public Component {
 public:
  DESCRIBED(ResearchUI)
};
