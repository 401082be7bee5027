/*
 * Declares CustomLoginView as a component on top of BaseEmail.
 */
#pragma once

#include "boot/BaseEmail.h"

namespace ZVTools {

class CustomLoginView : public BaseEmail {
 public:
  DESCRIBED(CustomLoginView)
};

}  // namespace ZVTools
