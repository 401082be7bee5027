/*
 * Declares the manager as a Component, its members coming through DESCRIBED.
 */
#pragma once

#include "engine/object/Component.h"

class RandomManager : public Component {
 public:
  DESCRIBED(RandomManager)
};
