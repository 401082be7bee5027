#pragma once

#include "ui/ZVMovableItemView.h"

namespace QuvUI {

class UISkinEquipView : public ZVMovableItemView {
 public:
  DESCRIBED(UISkinEquipView)
};

}  // namespace QuvUI
