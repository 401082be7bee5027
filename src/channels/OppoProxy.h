#pragma once

#include "channels/ZVSdkAdapter.h"

namespace QuvSP {

class OppoProxy : public ZVSdkAdapter {
 public:
  DESCRIBED(OppoProxy)
};

struct OppoUserData {
  DESCRIBED(OppoUserData)
};

class VivoProxy : public ZVSdkAdapter {
 public:
  DESCRIBED(VivoProxy)
};

struct VivoRoleData {
  DESCRIBED(VivoRoleData)
};

}  // namespace QuvSP
