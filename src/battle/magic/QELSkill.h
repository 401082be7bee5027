#pragma once

#include "engine/object/Component.h"

class QELSkill : public Component {
 public:
  DESCRIBED(QELSkill)
};
