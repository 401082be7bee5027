#pragma once

#include "engine/object/Component.h"

class FriendUI : public Component {
 public:
  DESCRIBED(FriendUI)
};
