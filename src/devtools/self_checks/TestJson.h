// Records that the timing of the JSON codecs reads and writes.
#pragma once

enum QELObjectID : int;

namespace SkrelFramework {

struct TestJson {
  std::string name;
  int age = 0;
  QELObjectID aid = static_cast<QELObjectID>(-1);
  DESCRIBED(TestJson)
};

struct TestJsonEx {
  std::shared_ptr<std::vector<TestJson>> jsons;
  DESCRIBED(TestJsonEx)
};

struct ClsNum {
  std::vector<int> nums;
  DESCRIBED(ClsNum)
};

}  // namespace SkrelFramework
