/*
 * Declares ZVBagView as a Component of its own, not as a ZVItemView.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class ZVBagView : public Component {
 public:
  DESCRIBED(ZVBagView)
};

}  // namespace QuvUI
