/*
 * Layers two animation classes on ObjectAnim, BlackIronAnim being the more specialised.
 */
#pragma once

#include "game/ObjectAnim.h"

class ProductAnim : public ObjectAnim {
 public:
  DESCRIBED(ProductAnim)
};

class BlackIronAnim : public ProductAnim {
 public:
  DESCRIBED(BlackIronAnim)
};
