/*
 * Declares three independent components that share nothing but the Component base.
 */
#pragma once

#include "engine/object/Component.h"

class BackgroundClose : public Component {
 public:
  DESCRIBED(BackgroundClose)
};

class DestroyOnDisable : public Component {
 public:
  DESCRIBED(DestroyOnDisable)
};

namespace QuvUI {

// Lives in QuvUI, unlike the two classes above, so code outside that namespace has to qualify the
// name.
class ZVAutoHideUisHelper : public Component {
 public:
  DESCRIBED(ZVAutoHideUisHelper)
};

}  // namespace QuvUI
