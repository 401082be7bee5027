/*
 * Declares LoginTaskManager as a Component, which gives it a place in the engine's object model.
 */
#pragma once

#include "engine/object/Component.h"

class LoginTaskManager : public Component {
 public:
  DESCRIBED(LoginTaskManager)
};
