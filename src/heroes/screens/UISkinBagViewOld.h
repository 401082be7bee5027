/*
 * A ZVBagView with a description of its own and nothing more.
 */
#pragma once

#include "ui/ZVBagView.h"

namespace QuvUI {

class UISkinBagViewOld : public ZVBagView {
 public:
  DESCRIBED(UISkinBagViewOld)
};

}  // namespace QuvUI
