/*
 * Declares UISingletonManager as a described Component outside any namespace.
 */
#pragma once

#include "engine/object/Component.h"

class UISingletonManager : public Component {
 public:
  DESCRIBED(UISingletonManager)
};
