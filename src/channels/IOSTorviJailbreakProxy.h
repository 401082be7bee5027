/*
 * Declares the platform as a direct child of VQPlatform.
 */
#pragma once

#include "channels/IPlatform.h"

namespace QuvSP {

class IOSTorviJailbreakProxy : public VQPlatform {
 public:
  DESCRIBED(IOSTorviJailbreakProxy)
};

}  // namespace QuvSP
