/*
 * Declares GP3Proxy and its nested records.
 */
#pragma once

#include "channels/IPlatform.h"

namespace QuvSP {

class GP3Proxy : public VQPlatform {
 public:
  struct NativeData {
    // Lets a UserRecord be destroyed through a pointer to NativeData.
    virtual ~NativeData() = default;
    DESCRIBED(NativeData)
  };
  struct UserRecord : GP3Proxy::NativeData {
    DESCRIBED(UserRecord)
  };
  DESCRIBED(GP3Proxy)
};

}  // namespace QuvSP
