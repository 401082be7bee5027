#pragma once

#include "pet_modes/UIPetCultivateManager.h"

namespace QelPet {

class UICultivatePandora : public UIPetCultivateManager_ACultivate {
 public:
  struct UIButtonHint {
    DESCRIBED(UIButtonHint)
  };
  DESCRIBED(UICultivatePandora)
};

}  // namespace QelPet
