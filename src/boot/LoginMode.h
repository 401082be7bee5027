/*
 * Declares LoginMode as a component with its own type description.
 */
#pragma once

#include "engine/object/Component.h"

class LoginMode : public Component {
 public:
  DESCRIBED(LoginMode)
};
