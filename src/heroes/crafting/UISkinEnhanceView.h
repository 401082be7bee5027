#pragma once

#include "heroes/crafting/UISmithView.h"

namespace QuvUI {

class UISkinEnhanceView : public UISmithView {
 public:
  DESCRIBED(UISkinEnhanceView)
};

}  // namespace QuvUI
