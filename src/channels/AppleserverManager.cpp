#include "channels/AppleserverManager.h"

namespace QuvSP {

DESCRIBE_ENUM(CheckedSk) { MEMBERS(); }

DESCRIBE(AppleInAppData) {}

DESCRIBE(AppleReceiptData) {}

DESCRIBE(AppleServerResponeData) {}

DESCRIBE(AppleserverManager, Component, ZVTools::IFileDownload) {}

DESCRIBE_ENUM(AppleserverManager::UploadSk) { MEMBERS(); }

DESCRIBE(SendReceiptData) {}

}  // namespace QuvSP
