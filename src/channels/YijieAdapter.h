#pragma once

#include "channels/IPlatform.h"

namespace QuvSP {

class YijieAdapter : public IPlatform {
 public:
  struct QuvUserData {
    DESCRIBED(QuvUserData)
  };
  DESCRIBED(YijieAdapter)
};

class YijiePlatform : public YijieAdapter {
 public:
  DESCRIBED(YijiePlatform)
};

}  // namespace QuvSP
