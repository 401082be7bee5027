#pragma once

#include "engine/object/Component.h"

class ExtraChatDraggablePanel : public Component {
 public:
  DESCRIBED(ExtraChatDraggablePanel)
};

class ScrollView : public Component {
 public:
  DESCRIBED(ScrollView)
};
