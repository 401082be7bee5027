/*
 * Declares TownCenterRobComponent as a public subclass of Component.
 */
#pragma once

#include "engine/object/Component.h"

class TownCenterRobComponent : public Component {
 public:
  DESCRIBED(TownCenterRobComponent)
};
