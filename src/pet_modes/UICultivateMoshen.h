/*
 * Declares the Moshen page as a UIPetCultivateManager_ACultivate with a nested row type that
 * extends the property row of the level view.
 */
#pragma once

#include "pet_modes/UIPetCultivateLevelDescView.h"
#include "pet_modes/UIPetCultivateManager.h"

namespace QelPet {

class UICultivateMoshen : public UIPetCultivateManager_ACultivate {
 public:
  struct UIMoshenPropertyRef : UIPetCultivateLevelDescView_UIPropertyRef {
    DESCRIBED(UIMoshenPropertyRef)
  };
  DESCRIBED(UICultivateMoshen)
};

}  // namespace QelPet
