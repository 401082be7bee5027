#pragma once

#include "engine/object/Component.h"

class TutArrow : public Component {
 public:
  DESCRIBED(TutArrow)
};
