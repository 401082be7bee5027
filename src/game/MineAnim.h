/*
 * Derives MineAnim from StorageAnim, so it can be used as any other storage animation.
 */
#pragma once

#include "game/StorageAnim.h"

class MineAnim : public StorageAnim {
 public:
  DESCRIBED(MineAnim)
};
