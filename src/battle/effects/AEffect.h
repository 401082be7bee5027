#pragma once

#include "engine/object/Component.h"

class AEffect : public Component {
 public:
  enum class AtkType : int {};
  DESCRIBED(AEffect)
};
