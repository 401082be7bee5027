#pragma once

#include "engine/object/Component.h"

class UIFortune : public Component {
 public:
  enum class FStatus : int {};
  DESCRIBED(UIFortune)
};
