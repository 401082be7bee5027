#include "config/core/AConf.h"

namespace Conf {

DESCRIBE(AConf, ZVTools::IFileDownload) {}

DESCRIBE(IParseServerEx) {}

}  // namespace Conf
