// Records with a base, to try the mapper and the engine's record text.
#pragma once

namespace ZVTest {

inline constexpr const char* sampleName = "Julia";  // of all records in these checks

enum class TitleSk : int { Junior = 0, Expert = 1, Professor = 2 };

struct People {
  std::string name;
  int age = 0;
  virtual ~People() = default;
  DESCRIBED(People)
};

struct Student : People {
  int score = 0;
  DESCRIBED(Student)
};

struct Teacher : People {
  TitleSk title = TitleSk::Junior;
  DESCRIBED(Teacher)
};

struct Group {
  std::shared_ptr<std::vector<std::shared_ptr<People>>> peoples;
  DESCRIBED(Group)
};

}  // namespace ZVTest
