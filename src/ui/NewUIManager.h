/*
 * Declares the manager and the enum that picks a screen.
 */
#pragma once

#include "engine/object/Component.h"

class NewUIManager : public Component {
 public:
  enum class NewUIType : int {};
  DESCRIBED(NewUIManager)
};
