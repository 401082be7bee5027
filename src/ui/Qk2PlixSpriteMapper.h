/*
 * Declares the mapper component and, nested in it, its SpriteData record.
 */
#pragma once

#include "engine/object/Component.h"

class Qk2PlixSpriteMapper : public Component {
 public:
  struct SpriteData {
    DESCRIBED(SpriteData)
  };
  DESCRIBED(Qk2PlixSpriteMapper)
};
