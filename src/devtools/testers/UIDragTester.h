#pragma once

#include "engine/object/Component.h"

class UIDragTester : public Component {
 public:
  DESCRIBED(UIDragTester)
};
