/*
 * Declares the custom map entrance controller as a Component in namespace EWar.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class CustomMapUIController : public Component {
 public:
  DESCRIBED(CustomMapUIController)
};

}  // namespace EWar
