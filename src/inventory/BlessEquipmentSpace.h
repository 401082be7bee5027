/*
 * Declares a Component subclass whose description is filled in by the .cpp.
 */
#pragma once

#include "engine/object/Component.h"

class BlessEquipmentSpace : public Component {
 public:
  DESCRIBED(BlessEquipmentSpace)
};
