// A large file that its server replaces by newer versions. The copy on this device is used as long
// as the version stays the same, and a broken or half download never becomes that copy.
#pragma once

#include <cstdint>
#include <memory>
#include <string>

class WebRequest;
struct Wait;

class CachedDownload : public std::enable_shared_from_this<CachedDownload> {
 public:
  // The file must have this CRC-32.
  static std::shared_ptr<CachedDownload> start(std::string address, int version, std::uint32_t crc);

  bool done() const { return done_; }
  Wait finished();                                     // for routines
  const std::string& error() const { return error_; }  // empty when the file is there
  const std::string& file() const { return file_; }    // its path; empty after an error

 private:
  CachedDownload() = default;

  std::shared_ptr<WebRequest> web_;
  std::string file_, error_;
  bool done_ = false;
};
