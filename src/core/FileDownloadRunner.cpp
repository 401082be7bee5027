#include "core/FileDownloadRunner.h"

namespace ZVTools {

DESCRIBE(FileDownloadRunner, Component) {}

DESCRIBE(IDownloadRunner) {}

}  // namespace ZVTools
