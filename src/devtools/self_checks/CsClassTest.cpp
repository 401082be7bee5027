#include "devtools/self_checks/CsClassTest.h"

namespace ZVTools {

DESCRIBE(CsClassTest) {}

}  // namespace ZVTools
