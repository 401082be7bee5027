#pragma once

#include "engine/object/Component.h"

class UIOptionEMailBinding : public Component {
 public:
  DESCRIBED(UIOptionEMailBinding)
};
