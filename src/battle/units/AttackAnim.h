#pragma once

#include "engine/object/Component.h"

class AttackAnim : public Component {
 public:
  DESCRIBED(AttackAnim)
};
