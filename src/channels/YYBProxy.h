/*
 * Declares the adapter with its records nested in it, so other code names them as
 * YYBProxy::OrderData.
 */
#pragma once

#include "channels/IPlatform.h"

namespace QuvSP {

class YYBProxy : public VQPlatform {
 public:
  struct OrderData {
    DESCRIBED(OrderData)
  };
  struct PayData {
    DESCRIBED(PayData)
  };
  struct UserRecord {
    DESCRIBED(UserRecord)
  };
  struct WxPayReq {
    DESCRIBED(WxPayReq)
  };
  DESCRIBED(YYBProxy)
};

}  // namespace QuvSP
