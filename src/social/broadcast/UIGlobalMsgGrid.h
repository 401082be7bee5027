// Stacks broadcasts, each as high as its text.
#pragma once

#include "engine/object/Component.h"

class MsgGlobal;

class UIGlobalMsgGrid : public Component {
 public:
  bool sorted = false;

  void reposition();
  std::vector<Ref<MsgGlobal>> getMessages() const;
  DESCRIBED(UIGlobalMsgGrid)
};
