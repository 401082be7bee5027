#pragma once

#include "engine/object/Component.h"

class Prefabs : public Component {
 public:
  DESCRIBED(Prefabs)
};
