#include "devtools/self_checks/LuaUnReflectTest.h"

namespace ZVTest {

DESCRIBE(LuaUnReflectTest) {}

LuaUnReflectTest& LuaUnReflectTest::Instance() { NOT_BUILT(); }

void LuaUnReflectTest::SayHello(const std::string& /*msg*/) { NOT_BUILT(); }

std::shared_ptr<LuaUnReflectTest::TestData> LuaUnReflectTest::ParseTestData(
    const Type& /*type*/, const JsonValue& /*data*/) {
  NOT_BUILT();
}

void LuaUnReflectTest::TestDecode() { NOT_BUILT(); }

void LuaUnReflectTest::ShowScore(int /*score*/) { NOT_BUILT(); }

void LuaUnReflectTest::SetCustomView(bool /*show*/) { NOT_BUILT(); }

DESCRIBE(LuaUnReflectTest::TestData) { PARTS(name, desc); }

}  // namespace ZVTest
