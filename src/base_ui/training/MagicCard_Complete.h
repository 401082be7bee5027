#pragma once

#include "engine/object/Component.h"

class MagicCard_Complete : public Component {
 public:
  DESCRIBED(MagicCard_Complete)
};
