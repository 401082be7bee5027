#include "devtools/self_checks/ZVMeshTest.h"

namespace ZVTest {

DESCRIBE(MonoDirtyTest, Component) {}

DESCRIBE(ZVMeshTest, Component) {}

DESCRIBE(ZVOrvimTest, Component) {}

}  // namespace ZVTest
