/*
 * Declares a Component class and an independent plain struct, both set up through DESCRIBED.
 */
#pragma once

#include "engine/object/Component.h"

class PlayerManager : public Component {
 public:
  DESCRIBED(PlayerManager)
};

struct VipShipData {
  DESCRIBED(VipShipData)
};
