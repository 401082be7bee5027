/*
 * Declares BaseEmail, the component from which CustomLoginView and EMailManager derive.
 */
#pragma once

#include "engine/object/Component.h"

class BaseEmail : public Component {
 public:
  DESCRIBED(BaseEmail)
};
