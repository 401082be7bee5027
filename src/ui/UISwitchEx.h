#pragma once

#include "engine/object/Component.h"

class UISwitchEx : public Component {
 public:
  DESCRIBED(UISwitchEx)
};
