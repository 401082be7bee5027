/*
 * Declares a component that adds no further interface.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetDialogBox : public Component {
 public:
  DESCRIBED(UIPetDialogBox)
};

}  // namespace QelPet
