#pragma once

#include "engine/object/Component.h"

class GfanProxy : public Component {
 public:
  DESCRIBED(GfanProxy)
};

class SDK360Proxy : public Component {
 public:
  DESCRIBED(SDK360Proxy)
};

class SDKEgameProxy : public Component {
 public:
  DESCRIBED(SDKEgameProxy)
};

class SDKPpsProxy : public Component {
 public:
  DESCRIBED(SDKPpsProxy)
};
