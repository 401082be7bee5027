#pragma once

#include "heroes/crafting/UISmithView.h"

namespace QuvUI {

class UISkinIntegrateView : public UISmithView {
 public:
  DESCRIBED(UISkinIntegrateView)
};

}  // namespace QuvUI
