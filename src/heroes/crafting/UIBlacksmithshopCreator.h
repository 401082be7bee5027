#pragma once

#include "engine/object/Component.h"

class UIBlacksmithshopCreator : public Component {
 public:
  DESCRIBED(UIBlacksmithshopCreator)
};
