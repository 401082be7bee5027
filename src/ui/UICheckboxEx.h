#pragma once

#include "engine/object/Component.h"

class UICheckboxEx : public Component {
 public:
  enum class Ck_Status : int {};
  DESCRIBED(UICheckboxEx)
};
