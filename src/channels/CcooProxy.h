#pragma once

#include "engine/object/Component.h"

class CcooProxy : public Component {
 public:
  DESCRIBED(CcooProxy)
};
