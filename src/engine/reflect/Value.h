// A value whose type is known only while the program runs: arguments of handlers and scripts,
// fields read and written by name.
#pragma once

#include "engine/reflect/ValueType.h"

class Type;
class Value;
using ValueList = std::vector<Value>;
using ValueMap = Dictionary<std::string, Value>;

class Value {
 public:
  // A described class instance: a node, component or asset that may be destroyed meanwhile, or a
  // record that the value keeps alive.
  struct Instance {
    const Type* type = nullptr;  // its run-time class
    void* pointer = nullptr;     // to an object of exactly that class
    Ref<Object> object;          // none for records
    std::shared_ptr<void> record;
    bool operator==(const Instance& other) const { return pointer == other.pointer; }
  };
  using List = std::shared_ptr<ValueList>;
  using Map = std::shared_ptr<ValueMap>;
  using Bytes = std::shared_ptr<std::vector<std::uint8_t>>;  // passed on, never copied
  using Call = std::shared_ptr<Callable>;

  // Defined in Value.cpp: compiled here, the variants below would cost every file half a second.
  Value();
  Value(const Value& other);
  Value(Value&& other) noexcept;
  ~Value();
  Value& operator=(const Value& other);
  Value& operator=(Value&& other) noexcept;

  Value(std::nullptr_t) : Value() {}
  Value(bool value);
  Value(int value);
  Value(std::int64_t value);
  Value(float value);
  Value(double value);
  Value(std::string value);
  Value(std::string_view value);
  Value(const char* value);
  Value(ValueList list);
  Value(ValueMap map);
  // Shared, not copied: whoever holds the list or map sees every change.
  Value(List list);
  Value(Map map);
  Value(Instance instance);
  Value(Bytes bytes);
  Value(Call call);
  Value(const Type* type);
  // Everything else that can be described: objects, enumerations, vectors, lists of records.
  template <class T>
  requires(!std::is_arithmetic_v<T> && !std::is_convertible_v<T, std::string_view>)
      Value(const T& value)
      : Value(from(value)) {}

  // Puts the new content in place, without a second Value in between.
  template <class T>
  requires(std::is_same_v<T, double> || std::is_same_v<T, std::string>) Value& operator=(T value);

  // Any described value: a field's type says how it is read.
  template <class T>
  static Value from(const T& value) {
    if constexpr (std::is_convertible_v<const T&, std::string_view>) {
      return Value(std::string_view(value));
    } else if constexpr (std::is_base_of_v<Object, T>) {
      return from(Ref<T>(const_cast<T*>(&value)));
    } else if constexpr (std::is_pointer_v<T> && !std::is_same_v<T, const Type*>) {
      return from(Ref<std::remove_pointer_t<T>>(value));
    } else {
      return from(*valueTypeOf<T>(), &value);
    }
  }
  static Value from(const ValueType& type, const void* value);

  // Writes the value into a variable of the given type. Numbers, texts and enumerations convert
  // into each other; what cannot be converted leaves the variable as it is and gives false.
  bool to(const ValueType& type, void* variable) const;
  template <class T>
  T as() const {
    T value{};
    to(*valueTypeOf<T>(), &value);
    return value;
  }

  bool isNone() const { return data_.index() == 0; }
  bool isNumber() const;
  template <class T>
  const T* get() const {
    if constexpr (std::is_same_v<T, Instance>) {
      const Box* box = get<Box>();
      return box ? box->instance.get() : nullptr;
    } else if constexpr (std::is_constructible_v<Rare, std::in_place_type_t<T>>) {
      const Rare* rare = std::get_if<Rare>(&data_);
      return rare ? std::get_if<T>(rare) : nullptr;
    } else {
      return std::get_if<T>(&data_);
    }
  }
  const ValueList* list() const;
  const ValueMap* map() const;
  // The instance, none once it has been destroyed.
  const Instance* instance() const;
  std::string text() const;  // as the game prints it

  bool operator==(const Value& other) const;

 private:
  // Replies hold values by the million: what is large or rare must not make them large and slow.
  struct Box {
    std::shared_ptr<const Instance> instance;
    bool operator==(const Box& other) const { return *instance == *other.instance; }
  };
  using Rare = std::variant<Box, Bytes, Call, const Type*>;
  std::variant<std::monostate, bool, int, std::int64_t, float, double, std::string, List, Map, Rare>
      data_;
};
