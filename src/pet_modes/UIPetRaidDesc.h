/*
 * Declares a component that adds nothing to Component beyond its description entry.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetRaidDesc : public Component {
 public:
  DESCRIBED(UIPetRaidDesc)
};

}  // namespace QelPet
