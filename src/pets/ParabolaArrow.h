/*
 * Derives both arrow kinds directly from QelPetArrow as siblings.
 */
#pragma once

#include "pets/QelPetArrow.h"

namespace QuvData {

struct FallRockArrow : QelPetArrow {
  DESCRIBED(FallRockArrow)
};

struct ParabolaArrow : QelPetArrow {
  DESCRIBED(ParabolaArrow)
};

}  // namespace QuvData
