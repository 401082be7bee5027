#include "channels/ZVSdkAdapter.h"

namespace QuvSP {

DESCRIBE(ZVSdkAdapter, IPlatform) {}

DESCRIBE(ZVSdkAdapter::CheckLoginHandler, ZVTools::IFileDownload) {}

}  // namespace QuvSP
