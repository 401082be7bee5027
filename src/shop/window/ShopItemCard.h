#pragma once

#include "engine/object/Component.h"

class ShopItemCard : public Component {
 public:
  DESCRIBED(ShopItemCard)
};
