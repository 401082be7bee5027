#pragma once

#include "boot/BaseEmail.h"

class EmailDebugLogin : public BaseEmail {
 public:
  DESCRIBED(EmailDebugLogin)
};
