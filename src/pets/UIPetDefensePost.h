/*
 * Declares the defense post panel, a direct child of the engine's Component.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetDefensePost : public Component {
 public:
  DESCRIBED(UIPetDefensePost)
};

}  // namespace QelPet
