#pragma once

#include "engine/object/Component.h"

class SendSelectSoldier : public Component {
 public:
  DESCRIBED(SendSelectSoldier)
};
