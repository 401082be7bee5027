/*
 * Declares the pet rally entry as a kind of BuildingOperate.
 */
#pragma once

#include "base_ui/BuildingOperate.h"

namespace QelPet {

class BOPetRally : public BuildingOperate {
 public:
  DESCRIBED(BOPetRally)
};

}  // namespace QelPet
