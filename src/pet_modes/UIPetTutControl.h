/*
 * Declares the tutorial control as a Component with its description entry.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetTutControl : public Component {
 public:
  DESCRIBED(UIPetTutControl)
};

}  // namespace QelPet
