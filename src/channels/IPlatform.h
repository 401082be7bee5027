/*
 * Declares the platform base, which can be passed wherever an IFileDownload is expected, and
 * VQPlatform derived from it.
 */
#pragma once

#include "core/FileDownloadManager.h"
#include "engine/object/Component.h"

namespace QuvSP {

class IPlatform : public Component, public ZVTools::IFileDownload {
 public:
  struct AesData {
    DESCRIBED(AesData)
  };
  DESCRIBED(IPlatform)
};

class VQPlatform : public IPlatform {
 public:
  DESCRIBED(VQPlatform)
};

}  // namespace QuvSP
