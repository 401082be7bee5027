/*
 * Declares two separate components, neither of which derives from the other.
 */
#pragma once

#include "engine/object/Component.h"

class UIRotateObject : public Component {
 public:
  DESCRIBED(UIRotateObject)
};

class UISRotate : public Component {
 public:
  DESCRIBED(UISRotate)
};
