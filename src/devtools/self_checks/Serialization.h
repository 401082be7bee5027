// Wraps a list or a map so that the engine's record text can hold it. The wrapper and its caller
// share the one container.
#pragma once

namespace ZVTest {

template <class T>
class Serialization {
 public:
  explicit Serialization(std::shared_ptr<std::vector<T>> list) : target(std::move(list)) {}
  const std::shared_ptr<std::vector<T>>& ToList() const { return target; }

 private:
  std::shared_ptr<std::vector<T>> target;
};

// Logs that the steps before writing and after reading were taken.
struct BindData {
  std::string msg;
  void beforeWriting();
  void afterReading();
  DESCRIBED(BindData)
};

}  // namespace ZVTest
