#pragma once

#include "heroes/crafting/UISmithView.h"

namespace QuvUI {

class UISkinCompoundView : public UISmithView {
 public:
  DESCRIBED(UISkinCompoundView)
};

}  // namespace QuvUI
