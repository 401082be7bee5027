/*
 * Declares a component that adds no further interface.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetDungeonDesc : public Component {
 public:
  DESCRIBED(UIPetDungeonDesc)
};

}  // namespace QelPet
