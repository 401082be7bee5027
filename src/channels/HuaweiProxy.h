#pragma once

#include "channels/SdkApiData.h"
#include "channels/ZVSdkAdapter.h"

namespace QuvSP {

struct HuaweiProductData : SdkProductData {
  DESCRIBED(HuaweiProductData)
};

class HuaweiProxy : public ZVSdkAdapter {
 public:
  DESCRIBED(HuaweiProxy)
};

}  // namespace QuvSP
