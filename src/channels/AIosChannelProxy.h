/*
 * Declares a base class for iOS channels and three subclasses that add only their own type and
 * description.
 */
#pragma once

#include "channels/IPlatform.h"

namespace QuvSP {

// A change here reaches all three subclasses below.
class AIosChannelProxy : public IPlatform {
 public:
  struct PayReq {
    DESCRIBED(PayReq)
  };
  DESCRIBED(AIosChannelProxy)
};

class IOSChannelPlovaProxy : public AIosChannelProxy {
 public:
  DESCRIBED(IOSChannelPlovaProxy)
};

class IOSChannelQelProxy : public AIosChannelProxy {
 public:
  DESCRIBED(IOSChannelQelProxy)
};

class IOSChannelQuvProxy : public AIosChannelProxy {
 public:
  DESCRIBED(IOSChannelQuvProxy)
};

}  // namespace QuvSP
