#pragma once

#include "heroes/crafting/UISmithView.h"

namespace QuvUI {

class UISkinDecomposeView : public UISmithView {
 public:
  DESCRIBED(UISkinDecomposeView)
};

}  // namespace QuvUI
