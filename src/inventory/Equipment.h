/*
 * Splits equipment into Artifact and SkinData, both of which can be handled through an Equipment
 * or Item reference.
 */
#pragma once

#include "inventory/Item.h"

namespace Inv {

struct Equipment : Item {
  DESCRIBED(Equipment)
};

struct Artifact : Equipment {
  DESCRIBED(Artifact)
};

struct SkinData : Equipment {
  DESCRIBED(SkinData)
};

}  // namespace Inv
