#pragma once

#include "engine/object/Component.h"

class UIPopOpenRedPacket : public Component {
 public:
  DESCRIBED(UIPopOpenRedPacket)
};
