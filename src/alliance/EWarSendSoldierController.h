/*
 * Declares the soldier sending panel as a Component in namespace EWar.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarSendSoldierController : public Component {
 public:
  DESCRIBED(EWarSendSoldierController)
};

}  // namespace EWar
