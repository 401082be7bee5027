/*
 * Declares a component with a nested Segment record.
 */
#pragma once

#include "engine/object/Component.h"

class ProductiveManager : public Component {
 public:
  struct Segment {
    DESCRIBED(Segment)
  };
  DESCRIBED(ProductiveManager)
};
