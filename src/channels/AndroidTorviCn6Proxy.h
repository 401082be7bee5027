/*
 * Declares two sibling channels on AUnknowPlatform, each with a PayReq of its own, so the two
 * types do not clash.
 */
#pragma once

#include "channels/AUnknowPlatform.h"

namespace QuvSP {

class AndroidTorviCn6Proxy : public AUnknowPlatform {
 public:
  struct PayReq {
    DESCRIBED(PayReq)
  };
  DESCRIBED(AndroidTorviCn6Proxy)
};

class AndroidTorviJaibreakProxy : public AUnknowPlatform {
 public:
  struct PayReq {
    DESCRIBED(PayReq)
  };
  DESCRIBED(AndroidTorviJaibreakProxy)
};

}  // namespace QuvSP
