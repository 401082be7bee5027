#include "channels/IosStorekitDownload.h"

namespace QuvSP {

DESCRIBE(IosStorekitDownload, ZVTools::IFileDownload) {}

}  // namespace QuvSP
