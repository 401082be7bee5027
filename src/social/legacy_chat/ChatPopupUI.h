#pragma once

#include "engine/object/Component.h"

class ChatPopupUI : public Component {
 public:
  DESCRIBED(ChatPopupUI)
};
