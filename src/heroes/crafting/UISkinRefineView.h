#pragma once

#include "heroes/crafting/UISmithView.h"

namespace QuvUI {

class UISkinRefineView : public UISmithView {
 public:
  DESCRIBED(UISkinRefineView)
};

}  // namespace QuvUI
