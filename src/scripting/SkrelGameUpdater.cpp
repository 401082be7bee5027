#include "scripting/SkrelGameUpdater.h"

namespace SkrelFramework {

DESCRIBE(MsgLoadRes) {}

DESCRIBE(SkrelGameUpdater, Component, ZVTools::IFileDownload) {}

DESCRIBE_ENUM(SkrelGameUpdater::DLSk) { MEMBERS(); }

}  // namespace SkrelFramework
