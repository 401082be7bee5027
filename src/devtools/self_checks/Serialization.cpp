#include "devtools/self_checks/Serialization.h"

namespace ZVTest {

DESCRIBE(BindData) {}

}  // namespace ZVTest
