#pragma once

#include "engine/object/Component.h"

struct VersionCheckEx_GatewayRef;

class VersionCheckEx : public Component {
 public:
  using GatewayRef = VersionCheckEx_GatewayRef;
  DESCRIBED(VersionCheckEx)
};

struct VersionCheckEx_GatewayRef {
  DESCRIBED(VersionCheckEx_GatewayRef)
};
