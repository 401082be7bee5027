/*
 * Declares EWarUIController as a Component; its members come in through DESCRIBED.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarUIController : public Component {
 public:
  DESCRIBED(EWarUIController)
};

}  // namespace EWar
