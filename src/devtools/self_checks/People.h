#pragma once

namespace ZVTest {

enum class TitleSk : int {};

struct Group {
  DESCRIBED(Group)
};

struct People {
  virtual ~People() = default;
  DESCRIBED(People)
};

struct Student : People {
  DESCRIBED(Student)
};

struct Teacher : People {
  DESCRIBED(Teacher)
};

}  // namespace ZVTest
