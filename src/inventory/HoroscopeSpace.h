/*
 * Declares HoroscopeSpace as a kind of BlessEquipmentSpace, so code that works with the base
 * accepts it too.
 */
#pragma once

#include "inventory/BlessEquipmentSpace.h"

class HoroscopeSpace : public BlessEquipmentSpace {
 public:
  DESCRIBED(HoroscopeSpace)
};
