#pragma once

#include "engine/object/Component.h"

class UIMsgTabs : public Component {
 public:
  DESCRIBED(UIMsgTabs)
};

class UIMsgTips : public Component {
 public:
  DESCRIBED(UIMsgTips)
};
