/*
 * Declares a Component that spells out no fields of its own.
 */
#pragma once

#include "engine/object/Component.h"

class GarageRobComponent : public Component {
 public:
  DESCRIBED(GarageRobComponent)
};
