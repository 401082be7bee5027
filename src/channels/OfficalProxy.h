#pragma once

#include "channels/SdkApiData.h"
#include "channels/ZVSdkAdapter.h"

namespace QuvSP {

class JinliProxy : public ZVSdkAdapter {
 public:
  DESCRIBED(JinliProxy)
};

struct JinliUserData : SdkUserData {
  DESCRIBED(JinliUserData)
};

class OfficalProxy : public ZVSdkAdapter {
 public:
  DESCRIBED(OfficalProxy)
};

}  // namespace QuvSP
