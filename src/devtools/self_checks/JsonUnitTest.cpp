#include "devtools/self_checks/JsonUnitTest.h"

namespace ZVTest {

DESCRIBE(JsonUnitTest) {}

void JsonUnitTest::TestAllUnits() { NOT_BUILT(); }

void JsonUnitTest::TestAttr() { NOT_BUILT(); }

void JsonUnitTest::TestUnknowTypes() { NOT_BUILT(); }

JsonMap JsonUnitTest::TestHs() const { NOT_BUILT(); }

void JsonUnitTest::TestEnum() { NOT_BUILT(); }

void JsonUnitTest::TestClassExtends() { NOT_BUILT(); }

void JsonUnitTest::TestArray() { NOT_BUILT(); }

void JsonUnitTest::TestStringNumber() { NOT_BUILT(); }

DESCRIBE(JsonUnitTest::AttrClass) { FIELDS(name, age); }

}  // namespace ZVTest
