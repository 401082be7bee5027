#pragma once

#include "engine/object/Component.h"

class TutMask : public Component {
 public:
  DESCRIBED(TutMask)
};
