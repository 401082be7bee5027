#pragma once

#include "engine/object/Component.h"

class NewProvokePopupUI : public Component {
 public:
  DESCRIBED(NewProvokePopupUI)
};
