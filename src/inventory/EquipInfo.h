/*
 * Declares EquipInfo as a Component; its two labels are listed in EquipInfo.cpp.
 */
#pragma once

#include "engine/object/Component.h"

class EquipInfo : public Component {
 public:
  DESCRIBED(EquipInfo)
};
