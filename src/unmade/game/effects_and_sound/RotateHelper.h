// Turns in steps around a point.
#pragma once

#include "engine/object/Component.h"

class Node;

namespace ZVTools {

class RotateHelper : public Component {
 public:
  Ref<Node> AttackPoint, OrgPoint;
  int angle = 0;  // degrees

  void onFrame() override;
  DESCRIBED(RotateHelper)
};

}  // namespace ZVTools
