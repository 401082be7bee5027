// Small behaviours of screens: a background that closes the screen, and a node that does not
// outlive being hidden.
#pragma once

#include "engine/object/Component.h"

class Node;

class BackgroundClose : public Component {
 public:
  Ref<Node> CloseTarget;
  std::string methodName;  // called on it

  void OnPress(bool pressed);
  DESCRIBED(BackgroundClose)
};

class DestroyOnDisable : public Component {
 public:
  void onDisable() override;
  DESCRIBED(DestroyOnDisable)
};

namespace QuvUI {

// Only marks its node.
class ZVAutoHideUisHelper : public Component {
 public:
  DESCRIBED(ZVAutoHideUisHelper)
};

}  // namespace QuvUI
