#pragma once

namespace SkrelFramework {

struct ClsNum {
  DESCRIBED(ClsNum)
};

struct TestJson {
  DESCRIBED(TestJson)
};

struct TestJsonEx {
  DESCRIBED(TestJsonEx)
};

}  // namespace SkrelFramework
