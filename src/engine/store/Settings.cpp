#include "engine/store/Settings.h"

#include "engine/store/Files.h"
#include "engine/store/Json.h"

namespace {

ValueMap settingsIn(const std::string& text, const std::string& file) {
  const Value read = json::read(text, file);
  if (!read.map()) throw JsonError("it holds no settings");
  return *read.map();
}

// None when there is neither the file nor its copy.
std::optional<ValueMap> written(const std::string& file) {
  const std::optional<std::string> text = Files::read(file);
  try {
    if (text) return settingsIn(*text, file);
  } catch (const JsonError& error) {
    Files::setAside(file, error.what());
  }
  const std::optional<std::string> copy = Files::secondCopy(file);
  return copy ? std::optional(settingsIn(*copy, file)) : std::nullopt;
}

struct Stored {
  const std::string file = Files::data() + "/settings.json";
  ValueMap values = written(file).value_or(ValueMap());
  std::set<std::string> changed;  // set or removed since the file was written

  Stored() {
    if (Files::exists(file)) return;
    for (const auto& [key, value] : values) changed.insert(key);  // they come from the copy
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
  if (!(stored == value)) stored_->changed.insert(key);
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
void Settings::remove(const std::string& key) {
  if (stored_->values.remove(key)) stored_->changed.insert(key);
}

// The game may run twice at a time: what the other one has written since stays.
bool Settings::save() {
  Stored& stored = *stored_;
  if (stored.changed.empty()) return true;
  ValueMap all = written(stored.file).value_or(stored.values);
  for (const std::string& key : stored.changed) {
    if (const Value* value = stored.values.find(key)) {
      all[key] = *value;
    } else {
      all.remove(key);
    }
  }
  if (!Files::writeTwice(stored.file, json::writeFile(all))) return false;
  stored.changed.clear();
  return true;
}
