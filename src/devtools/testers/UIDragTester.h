// Makes one item icon draggable.
#pragma once

#include "engine/object/Component.h"

class UIItemRef;

class UIDragTester : public Component {
 public:
  Ref<UIItemRef> uiRef;
  Ref<Node> rootDrag;
  void onStart() override;
  DESCRIBED(UIDragTester)
};
