#pragma once

#include "channels/YijieSdkBase.h"

class YiJieProxy : public YijieSdkBase {
 public:
  DESCRIBED(YiJieProxy)
};
