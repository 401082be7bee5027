#pragma once

#include "engine/object/Component.h"

class UIDecompose : public Component {
 public:
  DESCRIBED(UIDecompose)
};
