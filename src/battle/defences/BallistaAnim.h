#pragma once

#include "battle/defences/TowerAnim.h"

class BallistaAnim : public TowerAnim {
 public:
  DESCRIBED(BallistaAnim)
};
