/*
 * Declares the opponent search screen as a Component with its description entry.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetSearchOppo : public Component {
 public:
  DESCRIBED(UIPetSearchOppo)
};

}  // namespace QelPet
