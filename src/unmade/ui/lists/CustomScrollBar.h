// A scroll bar that logs when it is let go.
#pragma once

#include "engine/widgets/Slider.h"

namespace QuvUI {

class CustomScrollBar : public Slider {
 public:
  void OnPress(bool down);
  DESCRIBED(CustomScrollBar)
};

}  // namespace QuvUI
