#pragma once

#include "engine/object/Component.h"

class UCProxy : public Component {
 public:
  DESCRIBED(UCProxy)
};
