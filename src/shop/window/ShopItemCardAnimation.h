#pragma once

#include "engine/object/Component.h"

class ShopItemCardAnimation : public Component {
 public:
  DESCRIBED(ShopItemCardAnimation)
};
