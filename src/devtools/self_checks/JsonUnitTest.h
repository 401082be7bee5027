// Runs the JSON reader and the record mapper over odd values and logs what comes out.
#pragma once

#include "core/JsonValue.h"
#include "core/Singleton.h"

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
  JsonMap TestHs() const;  // a map of mixed values

 private:
  void TestEnum();
  void TestClassExtends();
  void TestArray();
  void TestStringNumber();
  DESCRIBED(JsonUnitTest)
};

}  // namespace ZVTest
