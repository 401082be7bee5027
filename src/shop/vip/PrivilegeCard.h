#pragma once

#include "engine/object/Component.h"

class PrivilegeCard : public Component {
 public:
  DESCRIBED(PrivilegeCard)
};
