/*
 * Declares ResourceRobComponent as a public subclass of Component, adding only its DESCRIBED
 * entry.
 */
#pragma once

#include "engine/object/Component.h"

class ResourceRobComponent : public Component {
 public:
  DESCRIBED(ResourceRobComponent)
};
