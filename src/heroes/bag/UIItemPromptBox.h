#pragma once

#include "engine/object/Component.h"

class UIItemPromptBox : public Component {
 public:
  DESCRIBED(UIItemPromptBox)
};
