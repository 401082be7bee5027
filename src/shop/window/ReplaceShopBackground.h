#pragma once

#include "engine/object/Component.h"

class ReplaceShopBackground : public Component {
 public:
  DESCRIBED(ReplaceShopBackground)
};
