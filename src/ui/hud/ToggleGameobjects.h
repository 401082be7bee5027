// Shows one of several HUDs and hides the others.
#pragma once

#include "engine/object/Component.h"

class Node;

namespace QuvUI {

class ToggleGameobjects : public Component {
 public:
  static ToggleGameobjects* sInstance();  // none when there is none

  void AddDisplay(Node* object);
  void SetDisplay(Node* object);

  void onWake() override;

 private:
  std::vector<Ref<Node>> displays;
  DESCRIBED(ToggleGameobjects)
};

}  // namespace QuvUI
