#include "engine/store/Settings.h"

#include "engine/store/Files.h"
#include "engine/store/Json.h"

namespace {

struct Stored {
  std::string file = Files::data() + "/settings.json";
  ValueMap values;
  bool changed = false;

  Stored() {
    const std::optional<std::string> text = Files::read(file);
    try {
      if (text) {
        take(*text);
        return;
      }
    } catch (const JsonError& error) {
      Files::setAside(file, error.what());
    }
    if (const auto copy = Files::secondCopy(file)) take(*copy), changed = true;
  }
  void take(const std::string& text) {
    const Value read = json::read(text, file);
    if (!read.map()) throw JsonError("it holds no settings");
    values = *read.map();
  }
};
Static<Stored> stored_;

template <class T>
const T* find(const std::string& key) {
  const Value* value = stored_->values.find(key);
  return value ? value->get<T>() : nullptr;
}

template <class T>
std::vector<T> listOf(const std::string& key) {
  std::vector<T> items;
  const Value* value = stored_->values.find(key);
  if (!value || !value->list()) return items;
  for (const Value& item : *value->list()) {
    if (const T* fitting = item.get<T>()) items.push_back(*fitting);
  }
  return items;
}

void put(const std::string& key, Value value) {
  Value& stored = stored_->values[key];
  stored_->changed |= !(stored == value);
  stored = std::move(value);
}

}  // namespace

bool Settings::has(const std::string& key) { return stored_->values.contains(key); }

int Settings::integer(const std::string& key, int absent) {
  const int* value = find<int>(key);
  return value ? *value : absent;
}

float Settings::number(const std::string& key, float absent) {
  if (const float* set = find<float>(key)) return *set;
  const double* read = find<double>(key);
  return read ? static_cast<float>(*read) : absent;
}

std::string Settings::text(const std::string& key, const std::string& absent) {
  const std::string* value = find<std::string>(key);
  return value ? *value : absent;
}

std::vector<int> Settings::integers(const std::string& key) { return listOf<int>(key); }
std::vector<std::string> Settings::texts(const std::string& key) {
  return listOf<std::string>(key);
}

void Settings::set(const std::string& key, int value) { put(key, value); }
void Settings::set(const std::string& key, float value) { put(key, value); }
void Settings::set(const std::string& key, const std::string& value) { put(key, value); }
void Settings::set(const std::string& key, const std::vector<int>& values) {
  put(key, ValueList(values.begin(), values.end()));
}
void Settings::set(const std::string& key, const std::vector<std::string>& values) {
  put(key, ValueList(values.begin(), values.end()));
}
void Settings::remove(const std::string& key) { stored_->changed |= stored_->values.remove(key); }

bool Settings::save() {
  if (!stored_->changed) return true;
  stored_->changed = !Files::writeTwice(stored_->file, json::writeFile(stored_->values));
  return !stored_->changed;
}
