/*
 * Declares SpringAnim, a TowerAnim with a DESCRIBED entry of its own.
 */
#pragma once

#include "battle/defences/TowerAnim.h"

class SpringAnim : public TowerAnim {
 public:
  DESCRIBED(SpringAnim)
};
