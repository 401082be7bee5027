// A statue that can be hidden.
#pragma once

#include "battle/defences/TowerAnim.h"

class JupiterAnim : public TowerAnim {
 public:
  void SetIdle() override;
  bool isHide() const { return hide; }
  void isHide(bool hidden) { hide = hidden; }

 private:
  bool hide = false;
  DESCRIBED(JupiterAnim)
};
