/*
 * Declares a component that adds no further interface.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetPvpResult : public Component {
 public:
  DESCRIBED(UIPetPvpResult)
};

}  // namespace QelPet
