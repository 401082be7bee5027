#include "channels/IPlatform.h"

namespace QuvSP {

DESCRIBE(IPlatform, Component, ZVTools::IFileDownload) {}

DESCRIBE(IPlatform::AesData) {}

DESCRIBE(VQPlatform, IPlatform) {}

}  // namespace QuvSP
