/*
 * Declares a channel that can be used through either of its bases, as a platform or as a custom
 * account.
 */
#pragma once

#include "channels/AUnknowPlatform.h"
#include "channels/ICustomAccount.h"

namespace QuvSP {

class AndroidJinyaoshiProxy : public AUnknowPlatform, public ICustomAccount {
 public:
  struct PayReq {
    DESCRIBED(PayReq)
  };
  DESCRIBED(AndroidJinyaoshiProxy)
};

}  // namespace QuvSP
