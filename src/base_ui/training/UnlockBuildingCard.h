/*
 * Declares a described Component type for use as a card.
 */
#pragma once

#include "engine/object/Component.h"

class UnlockBuildingCard : public Component {
 public:
  DESCRIBED(UnlockBuildingCard)
};
