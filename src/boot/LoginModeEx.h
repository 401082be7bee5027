#pragma once

#include "engine/object/Component.h"

class LoginModeEx : public Component {
 public:
  DESCRIBED(LoginModeEx)
};
