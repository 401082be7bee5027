// Fetches a bundle from the web once for each version: a version that was downloaded before comes
// from the data folder. Ask each frame whether it is done.
#pragma once

#include "engine/store/Bundle.h"

class BundleDownload {
 public:
  // The downloaded bytes must have this CRC-32.
  BundleDownload(std::string address, int version, std::uint32_t crc);
  ~BundleDownload();

  bool done();
  const std::string& error() const { return error_; }  // empty when all is well
  Ref<Bundle> bundle() const { return bundle_; }

 private:
  std::string address_, error_;
  int version_;
  std::uint32_t crc_;
  Ref<Bundle> bundle_;
};
