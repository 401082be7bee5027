#pragma once

#include "engine/object/Component.h"

class AutoNewApiTest : public Component {
 public:
  DESCRIBED(AutoNewApiTest)
};
