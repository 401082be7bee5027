#pragma once

#include "channels/ZVSdkAdapter.h"

namespace QuvSP {

class LenovoProxy : public ZVSdkAdapter {
 public:
  DESCRIBED(LenovoProxy)
};

struct QihooOpenIdData {
  DESCRIBED(QihooOpenIdData)
};

class QihooProxy : public ZVSdkAdapter {
 public:
  DESCRIBED(QihooProxy)
};

struct QihooRoleData {
  DESCRIBED(QihooRoleData)
};

struct QihooUserData {
  DESCRIBED(QihooUserData)
};

class UcProxy : public ZVSdkAdapter {
 public:
  DESCRIBED(UcProxy)
};

}  // namespace QuvSP
