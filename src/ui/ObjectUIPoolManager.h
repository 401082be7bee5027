/*
 * Declares the pool and the struct for its prefab entries.
 */
#pragma once

#include "engine/object/Component.h"

class ObjectUIPoolManager : public Component {
 public:
  DESCRIBED(ObjectUIPoolManager)
};

struct ObjectUIPrefab {
  DESCRIBED(ObjectUIPrefab)
};
