#pragma once

#include "engine/object/Component.h"

class MagicTrainingInfoUI : public Component {
 public:
  DESCRIBED(MagicTrainingInfoUI)
};
