#pragma once

#include "engine/object/Component.h"

namespace ZVTest {

class MonoDirtyTest : public Component {
 public:
  DESCRIBED(MonoDirtyTest)
};

class ZVMeshTest : public Component {
 public:
  DESCRIBED(ZVMeshTest)
};

class ZVOrvimTest : public Component {
 public:
  DESCRIBED(ZVOrvimTest)
};

}  // namespace ZVTest
