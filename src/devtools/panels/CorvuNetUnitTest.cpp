#include "devtools/panels/CorvuNetUnitTest.h"

namespace ZVTest {

DESCRIBE(CorvuNetUnitTest) {}

}  // namespace ZVTest
