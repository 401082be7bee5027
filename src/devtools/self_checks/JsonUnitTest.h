// Runs the JSON writers, the record mapper and the engine's record text over odd values and logs
// what comes out.
#pragma once

#include "core/json/JsonValue.h"
#include "core/patterns/Singleton.h"

namespace ZVTest {

class JsonUnitTest : public Gof::Singleton<JsonUnitTest> {
 public:
  struct AttrClass {
    std::string name;  // never written
    int age = 0;       // never read
    DESCRIBED(AttrClass)
  };

  void TestAllUnits();
  void TestAttr();
  void TestUnknowTypes();
  JsonMap TestHs() const;  // a map of mixed values, some of which JSON cannot hold

 private:
  void TestEnum();
  void TestClassExtends();
  void TestArray();
  void TestStringNumber();
  DESCRIBED(JsonUnitTest)
};

}  // namespace ZVTest
