// Wraps a list or a dictionary so that the engine's record text can hold it. The wrapper and its
// caller share the one container. A class derived from it describes the fields: "target" of a list,
// "keys" and "values" of a dictionary.
#pragma once

#include "engine/store/RecordText.h"

namespace ZVTest {

template <class... T>
class Serialization;

template <class T>
class Serialization<T> {
 public:
  using List = std::shared_ptr<std::vector<T>>;
  Serialization() = default;
  explicit Serialization(List list) : target(std::move(list)) {}
  const List& ToList() const { return target; }

 protected:
  List target;
};

template <class K, class V>
class Serialization<K, V> : public RecordSteps {
 public:
  using Map = std::shared_ptr<Dictionary<K, V>>;
  Serialization() = default;
  explicit Serialization(Map dictionary) : target(std::move(dictionary)) {}
  const Map& ToDictionary() const { return target; }

  void beforeWriting() override {
    keys = target->keys();
    values = target->values();
  }
  void afterReading() override {
    target = std::make_shared<Dictionary<K, V>>();
    for (std::size_t i = 0; i < std::min(keys.size(), values.size()); ++i) {
      if (!target->add(keys[i], values[i])) throw std::invalid_argument("a key stands there twice");
    }
  }

 protected:
  std::vector<K> keys;
  std::vector<V> values;  // in the order of the keys

 private:
  Map target;
};

// Logs that the steps before writing and after reading were taken.
struct BindData : RecordSteps {
  std::string msg;
  void beforeWriting() override;
  void afterReading() override;
  DESCRIBED(BindData)
};

}  // namespace ZVTest
