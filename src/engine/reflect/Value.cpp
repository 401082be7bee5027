/*
 * Moves data between typed variables, described at run time by a ValueType, and the loosely typed
 * Value. Value::from switches on the kind and packs a variable into a Value, while Value::to does
 * the reverse and returns false when the value cannot become that type. Lists, dictionaries and
 * records recurse through these two for their elements, keys and fields. Some shared containers
 * pass through by pointer and the other containers are rebuilt item by item, so whether a later
 * change is seen on both sides depends on the kind. A failed conversion of a container can leave
 * it partly filled.
 */
#include "engine/reflect/Value.h"

#include "engine/reflect/Type.h"

namespace {

// Nothing checks the cast, so the caller must have matched T to the kind of the variable first, as
// the switch in Value::from does.
template <class T>
const T& read(const void* value) {
  return *static_cast<const T*>(value);
}

// Widens whatever is stored to a double: a bool counts as 1 or 0 and a string must parse. Lists,
// maps, instances and the empty value give false.
bool numberOf(const Value& value, double& number) {
  if (const auto* found = value.get<bool>()) return number = *found, true;
  if (const auto* found = value.get<int>()) return number = *found, true;
  if (const auto* found = value.get<std::int64_t>())
    return number = static_cast<double>(*found), true;
  if (const auto* found = value.get<float>()) return number = *found, true;
  if (const auto* found = value.get<double>()) return number = *found, true;
  if (const auto* found = value.get<std::string>()) return text::parse(*found, number);
  return false;
}

// Whole numbers of 64 bits do not all fit a double.
bool wholeOf(const Value& value, std::int64_t& whole) {
  // Taken without the detour through double: 9007199254740993 would come back from it as
  // 9007199254740992.
  if (const auto* found = value.get<std::int64_t>()) return whole = *found, true;
  if (const auto* found = value.get<std::string>(); found && text::parse(*found, whole))
    return true;
  double number = 0;
  // Strings that do not parse as a whole number get a second try here as a double, together with
  // the bool, int and floating types.
  if (!numberOf(value, number)) return false;
  whole = num::toInt64(number);
  return true;
}

// A string is looked up among the names of the described enum, and other values must convert to a
// whole number. The variable is written only after one of the two has succeeded.
bool toEnum(const Value& value, const ValueType& type, void* variable) {
  int number = 0;
  if (const auto* name = value.get<std::string>()) {
    const EnumType* described = EnumType::find(type.name);
    if (!described || !described->parse(*name, number)) return false;
  } else {
    std::int64_t whole = 0;
    if (!wholeOf(value, whole)) return false;
    number = static_cast<int>(whole);
  }
  // The enum may be narrower than int, so no more than its own size is copied; a full int would
  // overwrite whatever lies behind a one-byte enum.
  std::memcpy(variable, &number, std::min<std::size_t>(sizeof(number), type.size));
  return true;
}

// What does not fit is clamped.
template <class T>
bool toSmall(const Value& value, void* variable) {
  std::int64_t whole = 0;
  if (!wholeOf(value, whole)) return false;
  constexpr std::int64_t low = std::numeric_limits<T>::min(), high = std::numeric_limits<T>::max();
  // A clamped value still counts as converted. For an unsigned char, 300 logs the warning, stores
  // 255 and returns true, and -5 stores 0.
  if (whole < low || whole > high) Log::warning("{} does not fit {} bytes", whole, sizeof(T));
  *static_cast<T*>(variable) = static_cast<T>(num::clamp(whole, low, high));
  return true;
}

bool toBytes(const Value::Bytes& bytes, const ValueType& type, void* variable) {
  if (type.element->kind != Kind::Byte) return false;
  // Bytes and the variable share one buffer from here on, while the other list kinds below get a
  // copy of their own.
  if (type.kind == Kind::SharedList) return *static_cast<Value::Bytes*>(variable) = bytes, true;
  type.resize(variable, static_cast<int>(bytes->size()));
  // An empty list has no element 0 to take the address of.
  if (!bytes->empty()) std::memcpy(type.at(variable, 0), bytes->data(), bytes->size());
  return true;
}

bool toList(const Value& value, const ValueType& type, void* variable) {
  // The empty value clears the list and counts as success.
  if (value.isNone()) return type.clear(variable), true;
  // A null byte pointer is not dereferenced; it falls through to the list check and is refused
  // there.
  if (const auto* bytes = value.get<Value::Bytes>(); bytes && *bytes)
    return toBytes(*bytes, type, variable);
  const ValueList* list = value.list();
  if (!list) return false;
  // The element type matches what a ValueList holds, so the pointer itself is handed over and both
  // sides see later changes. The get cannot be null because list() has just succeeded.
  if (type.kind == Kind::SharedList && type.element->kind == Kind::Any)
    return *static_cast<Value::List*>(variable) = *value.get<Value::List>(), true;
  type.resize(variable, static_cast<int>(list->size()));
  bool all = true;
  for (int i = 0; i < static_cast<int>(list->size()); ++i) {
    // Uses &= so that an item that does not fit leaves the loop running: with 1, a map and 3 for a
    // list of ints, the first and last are still stored and the result is false.
    all &= (*list)[i].to(*type.element, type.at(variable, i));
  }
  return all;
}

bool toDictionary(const Value& value, const ValueType& type, void* variable) {
  if (value.isNone()) return type.clear(variable), true;
  const ValueMap* map = value.map();
  // Tested before the clear, so a value that is no map leaves the old entries in place.
  if (!map || !type.key->create) return false;
  type.clear(variable);
  bool all = true;
  for (const auto& [name, item] : *map) {
    // ValueMap names are text, so each one is converted into a temporary key of the real key type;
    // for int keys the name "7" becomes 7.
    const std::shared_ptr<void> key = type.key->make();
    const bool fits = Value(name).to(*type.key, key.get());
    // The && keeps a key that did not convert from being inserted. An item that fails has already
    // had its entry inserted, and that entry stays.
    all &= fits && item.to(*type.element, type.insert(variable, key.get()));
  }
  return all;
}

// A map fills the described fields of its names.
bool fill(const ValueMap& map, const Type& type, void* object) {
  bool all = true;
  for (const auto& [name, item] : map) {
    const Field* field = type.field(name);
    // Names without a field make the result false but do not stop the rest. Fields the map does
    // not mention keep their values.
    all &= field && field->set(object, item);
  }
  return all;
}

// Records are copied or filled in place, Shared variables take part in ownership, and Ref
// variables get the pointer along with the life of its object. A map can also build a new object,
// but only for Shared.
bool toObject(const Value& value, const ValueType& type, void* variable) {
  const Type* wanted = type.described();
  const Value::Instance* instance = value.instance();
  if (type.kind == Kind::Record) {
    // The instance may be of a derived type, so its pointer is cast to the wanted type before the
    // copy.
    if (instance && wanted && instance->type->is(*wanted) && type.copy) {
      type.copy(variable, instance->type->cast(instance->pointer, *wanted));
      return true;
    }
    return value.map() && wanted && fill(*value.map(), *wanted, variable);
  }
  if (!instance) {
    if (const ValueMap* map = value.map(); map && wanted && type.kind == Kind::Shared) {
      const std::shared_ptr<void> made = wanted->make();
      if (!made) return false;
      // The variable receives the new object before the fields are filled, so it keeps a partly
      // filled object when fill returns false.
      type.setShared(variable, made);
      return fill(*map, *wanted, made.get());
    }
    // An instance that holds neither record nor object passes this test like the empty value does,
    // and sets the variable to null instead of failing.
    if (!value.isNone() && !value.get<Value::Instance>()) return false;
    type.kind == Kind::Ref ? type.setRef(variable, nullptr, nullptr)
                           : type.setShared(variable, nullptr);
    return true;
  }
  void* pointer = wanted ? instance->type->cast(instance->pointer, *wanted) : nullptr;
  if (!pointer) return false;
  if (type.kind == Kind::Ref) {
    type.setRef(variable, pointer, instance->object.life());
  } else if (!instance->record) {
    return false;  // nobody could keep it alive
  } else {
    // Shares the ownership count of the record while pointing at the cast address, so the whole
    // object lives as long as this pointer does.
    type.setShared(variable, std::shared_ptr<void>(instance->record, pointer));
  }
  return true;
}

Value fromList(const ValueType& type, const void* value) {
  if (type.kind == Kind::SharedList && type.element->kind == Kind::Byte) {
    const auto& bytes = read<Value::Bytes>(value);
    return bytes ? Value(bytes) : Value();
  }
  if (type.kind == Kind::SharedList && type.element->kind == Kind::Any)
    return read<Value::List>(value);
  const int count = type.count(value);
  // A negative count means there is no list to read, which gives the empty value and not an empty
  // list.
  if (count < 0) return {};
  ValueList list;
  for (int i = 0; i < count; ++i) {
    list.push_back(Value::from(*type.element, type.at(const_cast<void*>(value), i)));
  }
  return list;
}

Value fromDictionary(const ValueType& type, const void* value) {
  ValueMap map;
  type.walk(const_cast<void*>(value), [&](const void* key, void* item) {
    // Keys are reduced to their text, the form toDictionary converts back. If two keys have the
    // same text, the one walked later replaces the earlier.
    map[Value::from(*type.key, key).text()] = Value::from(*type.element, item);
  });
  return map;
}

Value fromObject(const ValueType& type, const void* value) {
  const Type* described = type.described();
  if (!described) return {};
  if (type.kind == Kind::Record) {
    // The record is copied into an object of its own that the instance owns, so the value stays
    // valid after the source variable is gone and changes to one do not reach the other.
    const std::shared_ptr<void> copy = described->make();
    if (!copy || !type.copy) return {};
    type.copy(copy.get(), value);
    return Value::Instance{described, copy.get(), {}, copy};
  }
  void* pointer = type.get(value);
  if (!pointer) return {};
  Value::Instance instance = Type::instance(*described, pointer);
  if (type.kind == Kind::Ref) {
    // The cast starts from the type and pointer held by the instance, because the two belong
    // together.
    instance.object = static_cast<Object*>(instance.type->cast(instance.pointer, typeOf<Object>()));
  } else {
    instance.record = type.share(value);
  }
  return instance;
}

// Wraps a copy of the callback, so reassigning the variable later does not alter the Callable. The
// ValueType is captured by reference and must outlive it.
Value fromCallback(const ValueType& type, const void* value) {
  if (!type.call || type.gone(value)) return {};
  const std::shared_ptr<void> copy = type.make();
  type.copy(copy.get(), value);
  return std::make_shared<Callable>([&type, copy](ValueList arguments) {
    // Missing arguments are filled with empty values, as type.call gets a bare pointer without a
    // count. With one argument given and three expected, two are added; surplus ones are kept.
    arguments.resize(std::max<std::size_t>(arguments.size(), type.arguments));
    return type.call(copy.get(), arguments.data());
  });
}

}  // namespace

Value::Value() = default;
Value::Value(const Value& other) = default;
Value::Value(Value&& other) noexcept = default;
Value::~Value() = default;
Value& Value::operator=(const Value& other) = default;
Value& Value::operator=(Value&& other) noexcept = default;

Value::Value(bool value) : data_(value) {}
Value::Value(int value) : data_(value) {}
Value::Value(std::int64_t value) : data_(value) {}
Value::Value(float value) : data_(value) {}
Value::Value(double value) : data_(value) {}
Value::Value(std::string value) : data_(std::move(value)) {}
Value::Value(std::string_view value) : data_(std::string(value)) {}
// The pointer must not be null, since std::string is built from it directly.
Value::Value(const char* value) : data_(std::string(value)) {}
// The list moves into shared storage, so copies of this Value refer to the same list and do not
// duplicate it.
Value::Value(ValueList list) : data_(std::make_shared<ValueList>(std::move(list))) {}
Value::Value(ValueMap map) : data_(std::make_shared<ValueMap>(std::move(map))) {}
Value::Value(List list) {
  // A null pointer leaves the value empty, so a null shared list read by Value::from satisfies
  // isNone().
  if (list) data_ = std::move(list);
}
Value::Value(Map map) {
  if (map) data_ = std::move(map);
}
Value::Value(Instance instance)
    : data_(Rare(Box{std::make_shared<const Instance>(std::move(instance))})) {}
Value::Value(Bytes bytes) : data_(Rare(std::move(bytes))) {}
Value::Value(Call call) : data_(Rare(std::move(call))) {}
Value::Value(const Type* type) : data_(Rare(type)) {}

// Defined here and not in the header, so other sources can link only to the two instantiations
// below. A further type needs both the requires clause and an instantiation extended.
template <class T>
requires(std::is_same_v<T, double> ||
         std::is_same_v<T, std::string>) Value& Value::operator=(T value) {
  data_ = std::move(value);
  return *this;
}
template Value& Value::operator=(double value);
template Value& Value::operator=(std::string value);

bool Value::operator==(const Value& other) const = default;

// The pointer must refer to a live variable of exactly the described type. Narrow integers widen
// to int, so a reader of the Value need not look for them separately.
Value Value::from(const ValueType& type, const void* value) {
  switch (type.kind) {
    case Kind::Bool:
      return read<bool>(value);
    case Kind::Int16:
      return static_cast<int>(read<std::int16_t>(value));
    case Kind::Int:
      return read<int>(value);
    case Kind::Int64:
      return read<std::int64_t>(value);
    case Kind::Byte:
      return static_cast<int>(read<unsigned char>(value));
    case Kind::Char:
      return static_cast<int>(read<char16_t>(value));
    case Kind::Float:
      return read<float>(value);
    case Kind::Double:
      return read<double>(value);
    case Kind::Enum: {
      // Starts at zero so that the bytes a narrower enum does not cover are defined.
      int number = 0;
      std::memcpy(&number, value, std::min<std::size_t>(sizeof(number), type.size));
      return number;
    }
    case Kind::Text:
      return read<std::string>(value);
    case Kind::OptionalText: {
      const auto& text = read<std::optional<std::string>>(value);
      return text ? Value(*text) : Value();
    }
    case Kind::Array:
    case Kind::List:
    case Kind::SharedList:
      return fromList(type, value);
    case Kind::Dictionary:
      return fromDictionary(type, value);
    case Kind::SharedMap:
      return read<Map>(value);
    case Kind::Record:
    case Kind::Shared:
    case Kind::Ref:
      return fromObject(type, value);
    case Kind::Class: {
      const Type* named = read<const Type*>(value);
      return named ? Value(named) : Value();
    }
    case Kind::Callback:
      return fromCallback(type, value);
    case Kind::Any:
      return read<Value>(value);
    case Kind::Other:
      break;
  }
  return {};
}

// The variable must already be constructed, as most cases assign to it. What happens to it on
// failure depends on the kind: a number out of reach of numberOf leaves a float alone, while a
// class name that is not found sets null.
bool Value::to(const ValueType& type, void* variable) const {
  double number = 0;
  switch (type.kind) {
    case Kind::Bool:
      // The words are tried first because numberOf would only parse a string as a number. Other
      // strings still go there, so "2" becomes true.
      if (const std::string* word = get<std::string>();
          word && (*word == "True" || *word == "true")) {
        number = 1;
      } else if (word && (*word == "False" || *word == "false")) {
        number = 0;
      } else if (!numberOf(*this, number)) {
        return false;
      }
      *static_cast<bool*>(variable) = number != 0;
      return true;
    case Kind::Int16:
      return toSmall<std::int16_t>(*this, variable);
    case Kind::Int:
      return toSmall<int>(*this, variable);
    case Kind::Int64:
      return wholeOf(*this, *static_cast<std::int64_t*>(variable));
    case Kind::Byte:
      return toSmall<unsigned char>(*this, variable);
    case Kind::Char:
      return toSmall<char16_t>(*this, variable);
    case Kind::Float:
      if (!numberOf(*this, number)) return false;
      *static_cast<float*>(variable) = static_cast<float>(number);
      return true;
    case Kind::Double:
      return numberOf(*this, *static_cast<double*>(variable));
    case Kind::Enum:
      return toEnum(*this, type, variable);
    case Kind::Text:
      // Containers have no text and are refused. The empty value is accepted and gives an empty
      // string, where OptionalText below keeps the difference as nullopt.
      if (list() || map()) return false;
      *static_cast<std::string*>(variable) = text();
      return true;
    case Kind::OptionalText:
      if (list() || map()) return false;
      *static_cast<std::optional<std::string>*>(variable) =
          isNone() ? std::nullopt : std::optional<std::string>(text());
      return true;
    case Kind::Array:
    case Kind::List:
    case Kind::SharedList:
      return toList(*this, type, variable);
    case Kind::Dictionary:
      return toDictionary(*this, type, variable);
    case Kind::SharedMap:
      if (!map() && !isNone()) return false;
      *static_cast<Map*>(variable) = map() ? *get<Map>() : nullptr;
      return true;
    case Kind::Record:
    case Kind::Shared:
    case Kind::Ref:
      return toObject(*this, type, variable);
    case Kind::Class: {
      const auto* named = get<const Type*>();
      const auto* name = get<std::string>();
      const Type* found = named ? *named : name ? Type::find(*name) : nullptr;
      *static_cast<const Type**>(variable) = found;
      // Null is a success only for the empty value; an unknown name has stored null as well but
      // reports false.
      return found || isNone();
    }
    case Kind::Callback: {
      const Call* call = get<Call>();
      if (!call && !isNone()) return false;
      type.setCall(variable, call ? *call : nullptr);
      return true;
    }
    case Kind::Any:
      *static_cast<Value*>(variable) = *this;
      return true;
    case Kind::Other:
      break;
  }
  return false;
}

// Stricter than numberOf: bools and numeric strings convert to numbers but do not count as one
// here.
bool Value::isNumber() const {
  return get<int>() || get<std::int64_t>() || get<float>() || get<double>();
}

const ValueList* Value::list() const {
  const List* list = get<List>();
  return list ? list->get() : nullptr;
}

const ValueMap* Value::map() const {
  const Map* map = get<Map>();
  return map ? map->get() : nullptr;
}

const Value::Instance* Value::instance() const {
  const Instance* instance = get<Instance>();
  // An instance with neither an owning record nor an object is reported as null, so callers need
  // not test for that themselves.
  return instance && (instance->record || instance->object) ? instance : nullptr;
}

// Also supplies the dictionary keys in fromDictionary. Instances give the name of their type, and
// whatever has no text, such as lists, maps and the empty value, gives an empty string.
std::string Value::text() const {
  if (const auto* found = get<std::string>()) return *found;
  if (const auto* found = get<bool>()) return text::boolean(*found);
  if (const auto* found = get<int>()) return std::to_string(*found);
  if (const auto* found = get<std::int64_t>()) return std::to_string(*found);
  if (const auto* found = get<float>()) return text::number(*found);
  if (const auto* found = get<double>()) return text::number(*found);
  if (const Instance* found = instance()) return found->type->name;
  return {};
}
