/*
 * Declares the simple bar and the LookAtCamera component.
 */
#pragma once

#include "engine/object/Component.h"

class HpBar : public Component {
 public:
  DESCRIBED(HpBar)
};

class LookAtCamera : public Component {
 public:
  DESCRIBED(LookAtCamera)
};
