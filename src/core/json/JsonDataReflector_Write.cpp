/*
 * Turns records into JSON maps and collections into JSON lists. getJsonDataFromObject prefers a
 * registered serializer and otherwise walks the mapped fields; writeField chooses the form by the
 * kind of the field, and nested records and lists lead back to getJsonDataFromObject and
 * getArrayFromGenericObject. mWriteDepth counts the records open at one time over all these calls,
 * so that a record that reaches itself ends in an exception instead of endless recursion.
 */
#include "core/json/JsonDataReflector.h"
#include "core/json/JsonFields.h"

namespace VqJson {

namespace {

constexpr int maxDepth = 512;  // deeper records hold themselves

// Raises the count for one scope. The destructor lowers it on exceptions too; otherwise a failed
// write would leave the shared reflector with a wrong depth for the next one.
struct Level {
  explicit Level(int& depth) : depth(++depth) {}
  ~Level() { --depth; }
  int& depth;
};

// For the length of a call only: nothing keeps the record alive.
Value seen(const AnyRecord& record) {
  Value::Instance instance = record.instance;
  // This constructor pairs the address with an empty owner: the pointer is set, but nothing is
  // counted or deleted.
  instance.record = std::shared_ptr<void>(std::shared_ptr<void>(), instance.pointer);
  return instance;
}

// The record in a field or list; none when there is none.
AnyRecord recordIn(const ValueType& type, const void* variable) {
  // A Record lies in the variable itself, a Shared one behind its pointer, which may be null.
  // Other kinds give none.
  void* const pointer = type.kind == Kind::Record   ? const_cast<void*>(variable)
                        : type.kind == Kind::Shared ? type.get(variable)
                                                    : nullptr;
  if (!pointer || !type.described()) return nullptr;
  return Type::instance(*type.described(), pointer);
}

}  // namespace

JsonValue JsonDataReflector::getJsonDataFromObject(const AnyRecord& object) {
  const Type* const type = object.instance.type;
  if (!object.instance.pointer) return {};
  // A parser registered only for reading has no serializer, and the record is then written field
  // by field.
  if (const CustomParser* custom = GetCustomParser(*type); custom && custom->serialer)
    return custom->serialer(seen(object));
  const Level level(mWriteDepth);
  // The count is already raised here: 512 nested records pass, the next one throws.
  if (mWriteDepth > maxDepth) throw std::invalid_argument(type->name + " holds itself");
  JsonMap map;
  for (const MappedField& mapped : mappedFields(*type)) {
    if (mapped.written) writeField(mapped, mapped.field->in(object.instance.pointer), map);
  }
  return map;
}

void JsonDataReflector::writeField(const MappedField& mapped, const void* variable, JsonMap& map) {
  const ValueType& type = *mapped.field->type;
  const std::string& key = mapped.uploadName;
  JsonValue value;
  switch (type.kind) {
    case Kind::Int:
    case Kind::Text:
    case Kind::OptionalText:
      value = Value::from(type, variable);
      // Only these three kinds are asked for the mark that leaves out defaults; a float of 0 is
      // written regardless.
      if (!mapped.ignoreDefault || !mapped.ignoreDefault->IsDefault(value)) map.add(key, value);
      return;
    case Kind::Float:
    case Kind::Double:
    case Kind::Enum:
      value = Value::from(type, variable);
      break;
    case Kind::Array:
    case Kind::List:
    case Kind::SharedList:
    case Kind::Dictionary:
      // A negative count stands for no collection, and the field is left out. An empty list has
      // count 0 and is written.
      if (type.count(variable) < 0) return;
      // Raw content is not written out; an empty map takes its place.
      value = isRaw(type) ? JsonValue(JsonMap()) : getArrayFromGenericObject(type, variable);
      break;
    case Kind::Any:
    case Kind::SharedMap:
      if (Value::from(type, variable).isNone()) return;
      value = JsonMap();
      break;
    default: {
      const AnyRecord record = recordIn(type, variable);
      // The serializer comes first, as it is the only way to write a structure. Without one a
      // structure stays none and is left out, like kinds that have no case here, such as Bool.
      if (value = JsonCustomParser2Data(seen(record)); !value.isNone()) {
        map.add(key, value);
        return;
      }
      if (!isStructure(type)) value = getJsonDataFromObject(record);
      if (value.isNone()) return;
    }
  }
  if (!map.add(key, value)) throw std::invalid_argument("two fields are written as " + key);
}

JsonList JsonDataReflector::getArrayFromGenericObject(const ValueType& type,
                                                      const void* collection) {
  if (!type.count || type.count(collection) < 0) throw std::invalid_argument("this is no list");
  JsonList list;
  if (type.kind == Kind::Dictionary) return list;  // its entries have no JSON form
  for (int i = 0; i < type.count(collection); ++i) {
    const void* const item = type.at(const_cast<void*>(collection), i);
    // What is none is dropped, so the JSON list can be shorter than the collection and places may
    // shift.
    if (JsonValue written = writeElement(*type.element, item); !written.isNone())
      list.push_back(std::move(written));
  }
  return list;
}

// None for what lists leave out.
JsonValue JsonDataReflector::writeElement(const ValueType& type, const void* item) {
  switch (type.kind) {
    case Kind::Int:
    case Kind::Enum:
    case Kind::Text:
    case Kind::Any:
      return Value::from(type, item);
    case Kind::Array:
    case Kind::List:
    case Kind::SharedList:
    case Kind::Dictionary:
      return getArrayFromGenericObject(type, item);
    default:
      break;
  }
  // Numbers other than int and truth values are left out. Structures are Records and go on, since
  // they may have a serializer.
  if (needsParser(type) && type.kind != Kind::Record) return {};
  const AnyRecord record = recordIn(type, item);
  // A null pointer in a list throws, whereas in a field it is merely left out.
  if (!record.instance.pointer) throw std::invalid_argument("an element of a list is none");
  return isStructure(type) ? JsonCustomParser2Data(seen(record)) : getJsonDataFromObject(record);
}

JsonValue JsonDataReflector::JsonCustomParser2Data(const Value& value) {
  const Value::Instance* const instance = value.instance();
  const CustomParser* const custom = instance ? GetCustomParser(*instance->type) : nullptr;
  // None tells the callers that no serializer took the value.
  return custom && custom->serialer ? custom->serialer(value) : JsonValue();
}

}  // namespace VqJson
