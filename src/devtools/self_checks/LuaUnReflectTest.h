// A class with hidden members, which scripts try to reach.
#pragma once

#include "core/json/JsonValue.h"
#include "core/patterns/Singleton.h"

namespace ZVTest {

class LuaUnReflectTest : public Gof::Singleton<LuaUnReflectTest> {
 public:
  struct TestData {
    std::string name = "TestData", desc = "LuaUnReflectTest.desc";
    DESCRIBED(TestData)
  };

  void SayHello(const std::string& msg);
  std::string Desc() const { return "InstDesc"; }
  // Fits the mapper as a parser of TestData; nobody registers it.
  std::shared_ptr<TestData> ParseTestData(const Type& type, const JsonValue& data);
  void TestDecode();
  // Squared, on the ground.
  static float Distance(Vec3 a, Vec3 b) {
    return (a.x - b.x) * (a.x - b.x) + (a.z - b.z) * (a.z - b.z);
  }

 private:
  static constexpr const char* cClsName = "cLuaUnReflectTest";
  int age = 0, mScore = 0, cScore = 20;
  float cDistance = 15.8f;

  int Score() const { return mScore; }
  void Score(int score) { mScore = score; }
  void ShowScore(int score);
  std::string HelloWorld(const std::string& msg) { return "HelloWorld+" + msg; }
  void SetCustomView(bool show);
  std::string PrivateDesc() const { return "PrivateDesc+"; }
  DESCRIBED(LuaUnReflectTest)
};

}  // namespace ZVTest
