#include "devtools/self_checks/ClsDlg.h"

namespace SkrelFramework {

DESCRIBE(AA) {}

DESCRIBE(BB, AA) {}

DESCRIBE(CC, BB) {}

DESCRIBE(ClsDlg) {}

}  // namespace SkrelFramework
