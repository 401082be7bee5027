/*
 * Logs the calls that reach its methods, so that a script's success can be seen. ShowScore and
 * SetCustomView log as well but are not in the description, so a line from either shows that an
 * undescribed member was reached.
 */
#include "devtools/self_checks/LuaUnReflectTest.h"

#include "core/json/JsonDataReflector.h"
#include "core/logs/ZVGdb.h"
#include "devtools/self_checks/People.h"

using ZVTools::ZVGdb;

namespace ZVTest {

DESCRIBE(LuaUnReflectTest, Object) {
  PROPERTIES(Desc);
  FUNCTIONS(Instance, SayHello, ParseTestData, TestDecode, Distance);
}

void LuaUnReflectTest::SayHello(const std::string& msg) { ZVGdb::E("SayHello+" + msg); }

// Ignores both arguments and returns a fixed record.
std::shared_ptr<LuaUnReflectTest::TestData> LuaUnReflectTest::ParseTestData(
    const Type& /*type*/, const JsonValue& /*data*/) {
  ZVGdb::E("ParseTestData...");
  return std::make_shared<TestData>(TestData{sampleName, "nice!"});
}

// The empty map supplies no name, so the logged one tells who made the record: "Julia" comes from
// ParseTestData, "TestData" is the default of the struct.
void LuaUnReflectTest::TestDecode() {
  const auto data =
      VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<TestData>(JsonMap());
  ZVGdb::E("name=" + data->name);
}

void LuaUnReflectTest::ShowScore(int score) {
  ZVGdb::E(fmt::format("Cs Print score is {}", score));
}

void LuaUnReflectTest::SetCustomView(bool show) {
  ZVGdb::E("Cs Print custom view is " + text::boolean(show));
}

DESCRIBE(LuaUnReflectTest::TestData) { FIELDS(name, desc); }

}  // namespace ZVTest
