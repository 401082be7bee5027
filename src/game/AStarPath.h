/*
 * Declares the path component and marks it for its DESCRIBE entry.
 */
#pragma once

#include "engine/object/Component.h"

class AStarPath : public Component {
 public:
  DESCRIBED(AStarPath)
};
