// Wrong values in what the server sends, as a faulty server or a bad connection could send them.
// The same seed spoils in the same way.
#pragma once

#include <random>

#include "core/json/JsonValue.h"

class Spoil {
 public:
  explicit Spoil(unsigned seed) : chance_(seed) {}

  int below(int limit) { return static_cast<int>(chance_() % static_cast<unsigned>(limit)); }

  Value wrong() {
    switch (below(12)) {
      case 0:
        return {};
      case 1:
        return "";
      case 2:
        return "x";
      case 3:
        return -1;
      case 4:
        return 4e9;
      case 5:
        return JsonList{1, nullptr, "x"};
      case 6:
        return JsonMap{{"x", 1}};
      case 7:
        return JsonList{JsonMap{}, JsonMap{{"code", "x"}}};
      case 8:
        return 99;
      case 9:
        return INT_MAX;
      case 10:
        return INT_MIN;
      default:
        return true;
    }
  }

  // One value somewhere in it.
  void one(JsonMap& map) {
    if (map.empty()) return;
    const std::vector<std::string> keys = map.keys();
    Value& value = map[keys[below(static_cast<int>(keys.size()))]];
    const auto* const inner = value.get<Value::Map>();
    const auto* const list = value.get<Value::List>();
    const Value* const first = list && !(*list)->empty() ? &(*list)->front() : nullptr;
    if (inner && below(3) > 0) {
      one(**inner);
    } else if (first && first->get<Value::Map>() && below(3) > 0) {
      one(**first->get<Value::Map>());
    } else {
      value = wrong();
    }
  }

  // One of so many values, wherever they stand.
  void each(Value& value, int ofSoMany) {
    if (const auto* const map = value.get<Value::Map>()) {
      for (auto& [key, inner] : **map) each(inner, ofSoMany);
    } else if (const auto* const list = value.get<Value::List>()) {
      for (Value& inner : **list) each(inner, ofSoMany);
    } else if (below(ofSoMany) == 0) {
      value = wrong();
    }
  }

 private:
  std::mt19937 chance_;
};
