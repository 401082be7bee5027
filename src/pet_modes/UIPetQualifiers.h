/*
 * Declares a component that adds no further interface.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetQualifiers : public Component {
 public:
  DESCRIBED(UIPetQualifiers)
};

}  // namespace QelPet
