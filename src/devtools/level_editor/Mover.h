#pragma once

#include "engine/object/Component.h"

class Mover : public Component {
 public:
  DESCRIBED(Mover)
};
