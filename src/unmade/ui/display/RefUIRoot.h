// UiRoot does this now.
// The root of the screens: on wide displays everything grows with the width up to a limit, and is
// stretched beyond it.
#pragma once

#include "engine/widgets/UiRoot.h"

class RefUIRoot : public UiRoot {
 public:
  float refRatio = 1.333333f;  // width by height for which the screens are made
  float scaleRatio = 1.5f;     // up to which they grow

  void onFrame() override;
  DESCRIBED(RefUIRoot)
};
