#pragma once

#include "engine/object/Component.h"

class AUiPop : public Component {
 public:
  DESCRIBED(AUiPop)
};

class UIPopManager : public Component {
 public:
  DESCRIBED(UIPopManager)
};
