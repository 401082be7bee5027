/*
 * Declares a component that adds no further interface.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetPopupDesc : public Component {
 public:
  DESCRIBED(UIPetPopupDesc)
};

}  // namespace QelPet
