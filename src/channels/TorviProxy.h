#pragma once

#include "channels/YijieSdkBase.h"

class TorviProxy : public YijieSdkBase {
 public:
  DESCRIBED(TorviProxy)
};
