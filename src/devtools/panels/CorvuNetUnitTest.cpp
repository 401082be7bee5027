#include "devtools/panels/CorvuNetUnitTest.h"

#include "engine/time/Routine.h"

namespace ZVTest {

DESCRIBE(CorvuNetUnitTest) {}

Routine CorvuNetUnitTest::RequestWeb(std::string /*url*/, std::shared_ptr<Form> /*form*/) {
  NOT_BUILT();
}

Routine CorvuNetUnitTest::WwwLoadGameway() { NOT_BUILT(); }

Routine CorvuNetUnitTest::CorvuWebRequestLoadGameway() { NOT_BUILT(); }

}  // namespace ZVTest
