#pragma once

#include "engine/object/Component.h"

class PopNewChatSelect : public Component {
 public:
  enum class SelectType : int {};
  DESCRIBED(PopNewChatSelect)
};
