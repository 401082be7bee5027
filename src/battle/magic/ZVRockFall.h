#pragma once

#include "battle/magic/QELSkill.h"

namespace QuvUI {

class ZVFollowSupport : public QELSkill {
 public:
  DESCRIBED(ZVFollowSupport)
};

class ZVRockFall : public QELSkill {
 public:
  DESCRIBED(ZVRockFall)
};

}  // namespace QuvUI
