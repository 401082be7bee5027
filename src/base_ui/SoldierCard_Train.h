#pragma once

#include "engine/object/Component.h"

class SoldierCard_Train : public Component {
 public:
  enum class UnavailableReason : int {};
  DESCRIBED(SoldierCard_Train)
};
