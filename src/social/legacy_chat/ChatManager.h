#pragma once

#include "engine/object/Component.h"

class ChatManager : public Component {
 public:
  DESCRIBED(ChatManager)
};
