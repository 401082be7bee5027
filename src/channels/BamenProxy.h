/*
 * Declares BamenProxy and its nested message records.
 */
#pragma once

#include "channels/IPlatform.h"

namespace QuvSP {

class BamenProxy : public VQPlatform {
 public:
  struct NativeData {
    // Makes the records polymorphic, so a LoginData or SdkPayData can be destroyed through a
    // NativeData pointer and found again by dynamic_cast.
    virtual ~NativeData() = default;
    DESCRIBED(NativeData)
  };
  struct LoginData : BamenProxy::NativeData {
    DESCRIBED(LoginData)
  };
  struct OrderRspData {
    DESCRIBED(OrderRspData)
  };
  struct SdkPayData : BamenProxy::NativeData {
    DESCRIBED(SdkPayData)
  };
  DESCRIBED(BamenProxy)
};

}  // namespace QuvSP
