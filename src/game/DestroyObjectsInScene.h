/*
 * Declares DestroyObjectsInScene, a Component that has its own type description.
 */
#pragma once

#include "engine/object/Component.h"

class DestroyObjectsInScene : public Component {
 public:
  DESCRIBED(DestroyObjectsInScene)
};
