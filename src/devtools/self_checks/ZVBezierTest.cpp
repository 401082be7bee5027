#include "devtools/self_checks/ZVBezierTest.h"

namespace ZVTest {

DESCRIBE(ZVBezierTest, Component) {}

}  // namespace ZVTest
