// What stores, video services and the makers have issued for this build: keys, codes and addresses.
// They stand in data/ChannelSettings.json, and no reply changes them.
#pragma once

#include "engine/store/DataAsset.h"

struct ChannelSettings : DataAsset {
  // Where the store on iOS checks receipts, and those of its test environment.
  std::string receiptUrl, receiptSandboxUrl;
  std::string gp3GameCode, gp3AppKey, gp3ChannelKey;
  std::string videoAppKey, videoAppUid;  // until the backend sends others
  std::string awardOnlyCode;             // proves to the backend a reward without an advertisement
  std::string website;                   // of the makers; shared texts lead there

  static const ChannelSettings& get();
  DESCRIBED(ChannelSettings)
};
