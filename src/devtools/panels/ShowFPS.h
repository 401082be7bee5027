#pragma once

#include "engine/object/Component.h"

class ShowFPS : public Component {
 public:
  DESCRIBED(ShowFPS)
};
