// A place in the blessing bag.
#pragma once

#include "inventory/blessing_equipment/BlessEquipmentSpace.h"

class HoroscopeSpace : public BlessEquipmentSpace {
 public:
  Ref<Node> UnlockBG, LockBG;

  using BlessEquipmentSpace::init;
  void init(int i, bool isUnlock);
  DESCRIBED(HoroscopeSpace)
};
