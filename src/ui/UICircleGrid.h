/*
 * Declares the two paged grids as independent components.
 */
#pragma once

#include "engine/object/Component.h"

class UICircleGrid : public Component {
 public:
  DESCRIBED(UICircleGrid)
};

class UIPageGrid : public Component {
 public:
  DESCRIBED(UIPageGrid)
};
