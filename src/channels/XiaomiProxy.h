/*
 * Declares the two adapters and their records; DESCRIBED inside a type is completed by DESCRIBE in
 * the source file.
 */
#pragma once

#include "channels/ZVSdkAdapter.h"

namespace QuvSP {

class MeizuProxy : public ZVSdkAdapter {
 public:
  DESCRIBED(MeizuProxy)
};

struct MeizuRoleData {
  DESCRIBED(MeizuRoleData)
};

struct XiaoMiSessionData {
  DESCRIBED(XiaoMiSessionData)
};

class XiaomiProxy : public ZVSdkAdapter {
 public:
  DESCRIBED(XiaomiProxy)
};

struct XiaomiRoleData {
  DESCRIBED(XiaomiRoleData)
};

}  // namespace QuvSP
