/*
 * Derives JupiterAnim from TowerAnim, so it can be used as any other tower animation.
 */
#pragma once

#include "battle/defences/TowerAnim.h"

class JupiterAnim : public TowerAnim {
 public:
  DESCRIBED(JupiterAnim)
};
