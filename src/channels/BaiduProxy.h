#pragma once

#include "channels/ZVSdkAdapter.h"

namespace QuvSP {

class BaiduProxy : public ZVSdkAdapter {
 public:
  DESCRIBED(BaiduProxy)
};

}  // namespace QuvSP
