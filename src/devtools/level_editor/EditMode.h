#pragma once

#include "engine/object/Component.h"

class EditMode : public Component {
 public:
  DESCRIBED(EditMode)
};
