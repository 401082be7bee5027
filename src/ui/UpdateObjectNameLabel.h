/*
 * Declares two sibling components, one for a level alone; neither derives from the other.
 */
#pragma once

#include "engine/object/Component.h"

class UpdateObjectLevelLabel : public Component {
 public:
  DESCRIBED(UpdateObjectLevelLabel)
};

class UpdateObjectNameLabel : public Component {
 public:
  DESCRIBED(UpdateObjectNameLabel)
};
