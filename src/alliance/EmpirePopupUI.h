/*
 * Declares a popup component with nothing beyond what Component gives it.
 */
#pragma once

#include "engine/object/Component.h"

class EmpirePopupUI : public Component {
 public:
  DESCRIBED(EmpirePopupUI)
};
