/*
 * Declares the pet attack component, a direct child of the engine's Component.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetAttackComponent : public Component {
 public:
  DESCRIBED(UIPetAttackComponent)
};

}  // namespace QelPet
