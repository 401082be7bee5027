// How values of a C++ type are read and written when only a field's description is at hand. One
// small table for each type, made by the compiler; T may hold incomplete types.
#pragma once

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/lang/Array.h"
#include "engine/lang/Delegate.h"
#include "engine/lang/Dictionary.h"

enum class Kind {
  Bool,
  Int16,
  Int,  // 32 bits
  Int64,
  Byte,
  Char,  // a UTF-16 unit
  Float,
  Double,
  Enum,
  Text,
  OptionalText,  // none and empty differ
  Array,         // fixed length
  List,
  SharedList,  // a list that several holders share, or none
  Dictionary,
  SharedMap,  // a ValueMap that several holders share, or none
  Record,     // a described class held by value
  Shared,     // std::shared_ptr to a described class, or none
  Ref,        // handle to a node, component or asset
  Class,      // const Type*: a class as a value
  Callback,   // a Delegate or an Event
  Any,        // Value
  Other,      // outside data never reaches it
};

class Value;
// Any callback, with its signature forgotten.
using Callable = std::function<Value(const std::vector<Value>& arguments)>;

struct ValueType {
  explicit ValueType(void (*fill)(ValueType&)) { fill(*this); }

  Kind kind = Kind::Other;
  std::string_view name;  // full C++ name; of an enumeration, record, or what is pointed to
  const ValueType* element = nullptr;  // of arrays, lists, dictionaries
  const ValueType* key = nullptr;      // of dictionaries
  int size = 0;                        // in bytes

  // Arrays and lists. A shared list that is none has count -1 and is made by resize.
  int (*count)(const void* list) = nullptr;
  void* (*at)(void* list, int i) = nullptr;
  void (*resize)(void* list, int count) = nullptr;
  // Dictionaries: the value under the key, made when missing; and a walk in their own order.
  void* (*insert)(void* dictionary, const void* key) = nullptr;
  void (*walk)(void* dictionary,
               const std::function<void(const void* key, void* value)>& visit) = nullptr;
  void (*clear)(void* container) = nullptr;
  // Shared and Ref: the object, and a new one put in its place.
  void* (*get)(const void* holder) = nullptr;
  std::shared_ptr<void> (*share)(const void* holder) = nullptr;
  void (*setShared)(void* holder, std::shared_ptr<void> object) = nullptr;
  Object::Life* (*life)(const void* holder) = nullptr;
  void (*setRef)(void* holder, void* object, Object::Life* life) = nullptr;
  // Callbacks. An Event can be heard but not called; hearing replaces whatever heard before.
  int arguments = 0;
  bool (*gone)(const void* callback) = nullptr;
  Value (*call)(const void* callback, const Value* arguments) = nullptr;
  void (*setCall)(void* callback, const std::shared_ptr<Callable>& call) = nullptr;
  // A value of this type on its own, and the copy of one onto another.
  void* (*create)() = nullptr;
  void (*destroy)(void* value) = nullptr;
  void (*copy)(void* to, const void* from) = nullptr;
  std::shared_ptr<void> make() const;  // none when it cannot be created

  // The described class that `name` stands for; none when there is none.
  const Type* described() const;

 private:
  mutable const Type* described_ = nullptr;
};

// What T stands for in a function's signature as the compiler spells it.
std::string_view nameOfT(std::string_view signature);

// "Inv::Equipment" for a type that need not be complete.
template <class T>
std::string_view typeName() {
  return nameOfT(__PRETTY_FUNCTION__);
}

template <class T>
const ValueType* valueTypeOf();

namespace detail {

template <class T>
struct Describe {
  static_assert(!std::is_arithmetic_v<T>, "no Kind stands for this number type");
  static void fill(ValueType& type) {
    if constexpr (std::is_enum_v<T>) {
      type.kind = Kind::Enum;
    } else if constexpr (std::is_class_v<T> && requires { typename T::Self; }) {
      type.kind = Kind::Record;
    }
    type.name = typeName<T>();
  }
};

template <class T, Kind K>
struct DescribeNumber {
  static void fill(ValueType& type) { type.kind = K; }
};
template <>
struct Describe<bool> : DescribeNumber<bool, Kind::Bool> {};
template <>
struct Describe<std::int16_t> : DescribeNumber<std::int16_t, Kind::Int16> {};
template <>
struct Describe<int> : DescribeNumber<int, Kind::Int> {};
template <>
struct Describe<unsigned> : DescribeNumber<unsigned, Kind::Int> {};
template <>
struct Describe<long> : DescribeNumber<long, Kind::Int64> {};
template <>
struct Describe<long long> : DescribeNumber<long long, Kind::Int64> {};
template <>
struct Describe<unsigned char> : DescribeNumber<unsigned char, Kind::Byte> {};
template <>
struct Describe<char16_t> : DescribeNumber<char16_t, Kind::Char> {};
template <>
struct Describe<float> : DescribeNumber<float, Kind::Float> {};
template <>
struct Describe<double> : DescribeNumber<double, Kind::Double> {};
template <>
struct Describe<std::string> : DescribeNumber<std::string, Kind::Text> {};
template <>
struct Describe<Value> : DescribeNumber<Value, Kind::Any> {};
template <>
struct Describe<std::shared_ptr<Dictionary<std::string, Value>>>
    : DescribeNumber<Value, Kind::SharedMap> {};
template <>
struct Describe<const Type*> : DescribeNumber<const Type*, Kind::Class> {};
template <>
struct Describe<std::optional<std::string>>
    : DescribeNumber<std::optional<std::string>, Kind::OptionalText> {};

template <class T>
struct Describe<Array<T>> {
  static void fill(ValueType& type) {
    type.kind = Kind::Array;
    type.element = valueTypeOf<T>();
    type.count = [](const void* list) { return static_cast<const Array<T>*>(list)->size(); };
    type.at = [](void* list, int i) -> void* { return &(*static_cast<Array<T>*>(list))[i]; };
    type.resize = [](void* list, int count) { *static_cast<Array<T>*>(list) = Array<T>(count); };
    type.clear = [](void* list) { *static_cast<Array<T>*>(list) = Array<T>(); };
  }
};

template <class T>
struct Describe<std::vector<T>> {
  static void fill(ValueType& type) {
    type.kind = Kind::List;
    type.element = valueTypeOf<T>();
    type.count = [](const void* list) {
      return static_cast<int>(static_cast<const std::vector<T>*>(list)->size());
    };
    type.at = [](void* list, int i) -> void* { return &(*static_cast<std::vector<T>*>(list))[i]; };
    type.resize = [](void* list, int count) { static_cast<std::vector<T>*>(list)->resize(count); };
    type.clear = [](void* list) { static_cast<std::vector<T>*>(list)->clear(); };
  }
};
// The standard's packed list of bits has no addressable elements: take Array<bool>.
template <>
struct Describe<std::vector<bool>>;

template <class T>
struct Describe<std::shared_ptr<std::vector<T>>> {
  using List = std::shared_ptr<std::vector<T>>;
  static void fill(ValueType& type) {
    type.kind = Kind::SharedList;
    type.element = valueTypeOf<T>();
    type.count = [](const void* list) {
      const List& shared = *static_cast<const List*>(list);
      return shared ? static_cast<int>(shared->size()) : -1;
    };
    type.at = [](void* list, int i) -> void* { return &(**static_cast<List*>(list))[i]; };
    type.resize = [](void* list, int count) {
      List& shared = *static_cast<List*>(list);
      if (!shared) shared = std::make_shared<std::vector<T>>();
      shared->resize(count);
    };
    type.clear = [](void* list) { static_cast<List*>(list)->reset(); };
  }
};

template <class K, class V>
struct Describe<Dictionary<K, V>> {
  using Map = Dictionary<K, V>;
  static void fill(ValueType& type) {
    type.kind = Kind::Dictionary;
    type.key = valueTypeOf<K>();
    type.element = valueTypeOf<V>();
    type.count = [](const void* map) { return static_cast<const Map*>(map)->size(); };
    type.insert = [](void* map, const void* key) -> void* {
      return &(*static_cast<Map*>(map))[*static_cast<const K*>(key)];
    };
    type.walk = [](void* map, const std::function<void(const void*, void*)>& visit) {
      for (auto& entry : *static_cast<Map*>(map)) visit(&entry.first, &entry.second);
    };
    type.clear = [](void* map) { static_cast<Map*>(map)->clear(); };
  }
};

template <class T>
struct Describe<std::shared_ptr<T>> {
  static void fill(ValueType& type) {
    type.kind = Kind::Shared;
    type.name = typeName<std::remove_const_t<T>>();
    type.get = [](const void* holder) -> void* {
      return const_cast<std::remove_const_t<T>*>(
          static_cast<const std::shared_ptr<T>*>(holder)->get());
    };
    type.share = [](const void* holder) {
      const auto& shared = *static_cast<const std::shared_ptr<T>*>(holder);
      return std::shared_ptr<void>(shared, const_cast<std::remove_const_t<T>*>(shared.get()));
    };
    type.setShared = [](void* holder, std::shared_ptr<void> object) {
      *static_cast<std::shared_ptr<T>*>(holder) =
          std::shared_ptr<T>(object, static_cast<T*>(object.get()));
    };
  }
};

template <class T>
struct Describe<Ref<T>> {
  static void fill(ValueType& type) {
    type.kind = Kind::Ref;
    type.name = typeName<std::remove_const_t<T>>();
    type.get = [](const void* holder) -> void* {
      return const_cast<std::remove_const_t<T>*>(static_cast<const Ref<T>*>(holder)->get());
    };
    type.life = [](const void* holder) { return static_cast<const Ref<T>*>(holder)->life(); };
    type.setRef = [](void* holder, void* object, Object::Life* life) {
      *static_cast<Ref<T>*>(holder) = object ? Ref<T>(static_cast<T*>(object), life) : Ref<T>();
    };
  }
};

template <class T>
void fillType(ValueType& type) {
  type.size = sizeof(T);
  Describe<T>::fill(type);
  if constexpr (std::is_default_constructible_v<T>) {
    type.create = []() -> void* { return new T(); };
    type.destroy = [](void* value) { delete static_cast<T*>(value); };
  }
  if constexpr (std::is_copy_assignable_v<T>) {
    type.copy = [](void* to, const void* from) {
      *static_cast<T*>(to) = *static_cast<const T*>(from);
    };
  }
}

}  // namespace detail

template <class T>
const ValueType* valueTypeOf() {
  static const ValueType type(detail::fillType<T>);
  return &type;
}
