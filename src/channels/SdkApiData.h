/*
 * Declares the records exchanged with the store SDKs.
 */
#pragma once

namespace QuvSP {

struct SdkApiData {
  // Adapters return derived records as shared_ptr<SdkApiData>; the virtual destructor lets them be
  // deleted through the base.
  virtual ~SdkApiData() = default;
  DESCRIBED(SdkApiData)
};

struct SdkConf {
  DESCRIBED(SdkConf)
};

struct SdkKeyClickData : SdkApiData {
  DESCRIBED(SdkKeyClickData)
};

struct SdkProductData : SdkApiData {
  DESCRIBED(SdkProductData)
};

struct SdkUserData : SdkApiData {
  DESCRIBED(SdkUserData)
};

struct ZVSdkServerUser {
  DESCRIBED(ZVSdkServerUser)
};

}  // namespace QuvSP
