#include "devtools/self_checks/ZVMeshTest.h"

namespace ZVTest {

DESCRIBE(ZVMeshTest, Component) { PARTS(quadSize, bRefresh); }

void ZVMeshTest::onFrame() { NOT_BUILT(); }

void ZVMeshTest::TestMesh() { NOT_BUILT(); }

DESCRIBE(MonoDirtyTest, Component) { PARTS(testVal); }

DESCRIBE(ZVOrvimTest, Component) { PARTS(age); }

}  // namespace ZVTest
