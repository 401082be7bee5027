#pragma once

#include "engine/object/Component.h"

class UILocalStorage : public Component {
 public:
  DESCRIBED(UILocalStorage)
};
