#pragma once

#include "engine/object/Component.h"

class RecAchPopBubbleUI : public Component {
 public:
  enum class State : int {};
  DESCRIBED(RecAchPopBubbleUI)
};

class RecAchPopBubbleUIBounce : public Component {
 public:
  DESCRIBED(RecAchPopBubbleUIBounce)
};
