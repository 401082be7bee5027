#pragma once

#include "game/ObjectAnim.h"

class TowerAnim : public ObjectAnim {
 public:
  DESCRIBED(TowerAnim)
};
