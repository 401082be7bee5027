/*
 * Declares ZVMovableItemView, which inherits from ZVItemView.
 */
#pragma once

#include "ui/ZVItemView.h"

namespace QuvUI {

class ZVMovableItemView : public ZVItemView {
 public:
  DESCRIBED(ZVMovableItemView)
};

}  // namespace QuvUI
