// Gives its node a square mesh on request, and two components that only hold a value.
#pragma once

#include "engine/object/Component.h"

namespace ZVTest {

class ZVMeshTest : public Component {
 public:
  float quadSize = 1;
  bool bRefresh = false;
  void onFrame() override;

 private:
  void TestMesh();
  DESCRIBED(ZVMeshTest)
};

class MonoDirtyTest : public Component {
 public:
  int testVal = 0;
  DESCRIBED(MonoDirtyTest)
};

class ZVOrvimTest : public Component {
 public:
  int age = 0;
  DESCRIBED(ZVOrvimTest)
};

}  // namespace ZVTest
