#pragma once

#include "engine/object/Component.h"

class UIBindingData : public Component {
 public:
  DESCRIBED(UIBindingData)
};

class UIEmailData : public UIBindingData {
 public:
  DESCRIBED(UIEmailData)
};

class UILgoinData : public UIBindingData {
 public:
  DESCRIBED(UILgoinData)
};

class UIRegisterData : public UIBindingData {
 public:
  DESCRIBED(UIRegisterData)
};
