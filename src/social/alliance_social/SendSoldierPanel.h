#pragma once

#include "engine/object/Component.h"

class SendSoldierPanel : public Component {
 public:
  DESCRIBED(SendSoldierPanel)
};
