/*
 * Declares WallAnim, an ObjectAnim with a DESCRIBED entry of its own.
 */
#pragma once

#include "game/ObjectAnim.h"

class WallAnim : public ObjectAnim {
 public:
  DESCRIBED(WallAnim)
};
