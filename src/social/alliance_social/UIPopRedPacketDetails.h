#pragma once

#include "engine/object/Component.h"

class UIPopRedPacketDetails : public Component {
 public:
  DESCRIBED(UIPopRedPacketDetails)
};
