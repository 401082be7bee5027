/*
 * Declares three store adapters that get the calls and login state of YijieAdapter through
 * YijiePlatform.
 */
#pragma once

#include "channels/YijieAdapter.h"

namespace QuvSP {

class YiJieBtProxy : public YijiePlatform {
 public:
  DESCRIBED(YiJieBtProxy)
};

class YiJieKeku001Proxy : public YijiePlatform {
 public:
  DESCRIBED(YiJieKeku001Proxy)
};

class YiJieProxyV3 : public YijiePlatform {
 public:
  DESCRIBED(YiJieProxyV3)
};

}  // namespace QuvSP
