/*
 * Declares the control, its nested tab struct and a helper that is a separate Component.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class ZVUIControl : public Component {
 public:
  struct UITabRef {
    DESCRIBED(UITabRef)
  };
  DESCRIBED(ZVUIControl)
};

class ZVUIControlHelper : public Component {
 public:
  DESCRIBED(ZVUIControlHelper)
};

}  // namespace QuvUI
