// Fetches a bundle from the web once for each version: later it comes from the data folder. A
// broken or half download never takes the place of a good one.
//
//   const auto download = BundleDownload::start(address, version, crc);
//   co_await download->finished();
//   if (const Ref<Bundle> bundle = download->bundle()) ...
#pragma once

#include "engine/store/Bundle.h"

class WebRequest;
struct Wait;

class BundleDownload : public std::enable_shared_from_this<BundleDownload> {
 public:
  // What is downloaded must have this CRC-32.
  static std::shared_ptr<BundleDownload> start(std::string address, int version, std::uint32_t crc);

  bool done() const { return done_; }
  Wait finished();                                       // for routines
  const std::string& error() const { return error_; }    // empty when the bundle is there
  const Ref<Bundle>& bundle() const { return bundle_; }  // owned by who asked for it

 private:
  BundleDownload(const std::string& address, int version, std::uint32_t crc);
  void take();

  std::string file_, error_;
  std::uint32_t crc_;
  std::shared_ptr<WebRequest> web_;
  Ref<Bundle> bundle_;
  bool done_ = false;
};
