// For whoever draws walls: records where the fire stands on a wall of each level.
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class BaleFireHelper : public Component {
 public:
  // Wishes, each served once.
  bool bSetOrgPos = false, bSetOffset = false, bReset = false;
  int wallLv = 0;

  void onFrame() override;
  DESCRIBED(BaleFireHelper)
};

}  // namespace ZVTools
