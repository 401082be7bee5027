// Turns its node with the device, for phones that leave that to the application.
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class MeizuUiAdapter : public Component {
 public:
  void onFrame() override;

 private:
  float mElapseTime = 0;
  DESCRIBED(MeizuUiAdapter)
};

}  // namespace QuvUI
