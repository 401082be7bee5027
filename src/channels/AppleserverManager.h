#pragma once

#include "core/FileDownloadManager.h"
#include "engine/object/Component.h"

namespace QuvSP {

enum class CheckedSk : int {};

struct AppleInAppData {
  DESCRIBED(AppleInAppData)
};

struct AppleReceiptData {
  DESCRIBED(AppleReceiptData)
};

struct AppleServerResponeData {
  DESCRIBED(AppleServerResponeData)
};

class AppleserverManager : public Component, public ZVTools::IFileDownload {
 public:
  enum class UploadSk : int {};
  DESCRIBED(AppleserverManager)
};

struct SendReceiptData {
  DESCRIBED(SendReceiptData)
};

}  // namespace QuvSP
