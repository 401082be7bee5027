/*
 * Declares the pet cultivation page and its two nested widget groups, which have no base of their
 * own.
 */
#pragma once

#include "pet_modes/UIPetCultivateManager.h"

namespace QelPet {

class UICultivatePet : public UIPetCultivateManager_ACultivate {
 public:
  struct UILabelColorRef {
    DESCRIBED(UILabelColorRef)
  };
  struct UIUpMagicRef {
    DESCRIBED(UIUpMagicRef)
  };
  DESCRIBED(UICultivatePet)
};

}  // namespace QelPet
