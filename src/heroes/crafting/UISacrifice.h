#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

struct UISacrifice_UIExpRef;

class UISacrifice : public Component {
 public:
  using UIExpRef = UISacrifice_UIExpRef;
  DESCRIBED(UISacrifice)
};

struct UISacrifice_UIExpRef {
  DESCRIBED(UISacrifice_UIExpRef)
};

}  // namespace QuvUI
