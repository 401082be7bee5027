/*
 * Declares the layers that the simpler channels share, and one class for each channel. The proxies
 * derive directly from AUnknowPlatform and differ in type and description only.
 */
#pragma once

#include "channels/IPlatform.h"

namespace QuvSP {

class IUnknowAdapter : public IPlatform {
 public:
  struct IUnknowInfo {
    DESCRIBED(IUnknowInfo)
  };
  struct WxPayReq {
    DESCRIBED(WxPayReq)
  };
  DESCRIBED(IUnknowAdapter)
};

// A change here reaches each proxy below.
class AUnknowPlatform : public IUnknowAdapter {
 public:
  DESCRIBED(AUnknowPlatform)
};

class DevelopProxy : public AUnknowPlatform {
 public:
  DESCRIBED(DevelopProxy)
};

class IosKeku01Proxy : public AUnknowPlatform {
 public:
  DESCRIBED(IosKeku01Proxy)
};

class IosOstaroProxy : public AUnknowPlatform {
 public:
  DESCRIBED(IosOstaroProxy)
};

class IosPayProxy : public AUnknowPlatform {
 public:
  DESCRIBED(IosPayProxy)
};

class IosQiyou02Proxy : public AUnknowPlatform {
 public:
  DESCRIBED(IosQiyou02Proxy)
};

class IosQiyou03Proxy : public AUnknowPlatform {
 public:
  DESCRIBED(IosQiyou03Proxy)
};

class IosQiyou04Proxy : public AUnknowPlatform {
 public:
  DESCRIBED(IosQiyou04Proxy)
};

class IosQiyou05Proxy : public AUnknowPlatform {
 public:
  DESCRIBED(IosQiyou05Proxy)
};

// A sibling of the numbered Qiyou classes and not their base, so a change here does not reach
// them.
class IosQiyouProxy : public AUnknowPlatform {
 public:
  DESCRIBED(IosQiyouProxy)
};

class IosYzcoo02Proxy : public AUnknowPlatform {
 public:
  DESCRIBED(IosYzcoo02Proxy)
};

// Likewise independent of IosYzcoo02Proxy.
class IosYzcooProxy : public AUnknowPlatform {
 public:
  DESCRIBED(IosYzcooProxy)
};

}  // namespace QuvSP
