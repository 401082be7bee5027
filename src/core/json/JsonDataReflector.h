// Fills records from decoded JSON and turns records back into maps, by the names of their described
// fields:
//
//   const auto reply = JsonDataReflector::Instance()->getCustomObjectFromJsonData<Reply>(map);
//
// Whole types can have parsers of their own. What cannot be converted is told to the listeners, and
// the rest is read all the same.
#pragma once

#include "core/json/JsonValue.h"
#include "core/patterns/Singleton.h"

namespace VqJson {

struct MappedField;

// A record of any described class, seen as what it is at run time. It is neither copied nor kept.
struct AnyRecord {
  template <class T>
  AnyRecord(const T& record)
      : instance(Type::instance(typeOf<T>(), const_cast<T*>(std::addressof(record)))) {}
  template <class T>
  AnyRecord(const std::shared_ptr<T>& record) {
    if (record) instance = AnyRecord(*record).instance;
  }
  AnyRecord(std::nullptr_t) {}
  AnyRecord(Value::Instance known) : instance(std::move(known)) {}
  Value::Instance instance;  // without a type for none
};

class JsonDataReflector : public Gof::Singleton<JsonDataReflector> {
 public:
  using CustomDeserialize = Delegate<Value(const Type& type, const JsonValue& value)>;
  using CustomSerialize = Delegate<JsonValue(const Value& object)>;
  using ExceptionListener = Delegate<void(const std::string& message, const std::string& stack)>;

  struct CustomParser {
    const Type* cType = nullptr;  // exactly this class
    CustomDeserialize parser;
    CustomSerialize serialer;  // none for what is only read
  };

  // Reading. A record without a map keeps its defaults.
  template <class T>
  std::shared_ptr<T> getCustomObjectFromJsonData(const JsonValue& map) {
    return getObjectFromJsonData(typeOf<T>(), map).template as<std::shared_ptr<T>>();
  }
  Value getObjectFromJsonData(const Type& type, const JsonValue& value);
  // T is an Array or a std::vector.
  template <class T>
  T getCustomGenericObjectFromArray(const JsonValue& list) {
    T made{};
    const ValueType& type = *valueTypeOf<T>();
    type.kind == Kind::Array ? getArrayObjectFromArray(type, list, &made)
                             : getGenericObjectFromArray(type, list, &made);
    return made;
  }
  void getArrayObjectFromArray(const ValueType& arrayType, const JsonValue& list, void* array);
  void getGenericObjectFromArray(const ValueType& listType, const JsonValue& list, void* filled);
  // Plain fields only, and without parsers and marks other than the name.
  void CopySameFieldsFromHastable(const AnyRecord& target, const JsonMap& map);

  // Writing. None for none.
  JsonValue getJsonDataFromObject(const AnyRecord& object);
  template <class T>
  JsonList getArrayFromGenericObject(const T& collection) {
    return getArrayFromGenericObject(*valueTypeOf<T>(), &collection);
  }
  JsonList getArrayFromGenericObject(const ValueType& type, const void* collection);
  JsonValue JsonCustomParser2Data(const Value& value);
  // Adds the fields whose declared type is one of these.
  void CopyCustomTypeFieldsToHashtable(const AnyRecord& object, JsonMap& map,
                                       const std::vector<const ValueType*>& types);

  // Field by field between records that share names; what does not fit is skipped.
  void CopySamePropertyValue(const AnyRecord& source, const AnyRecord& target);
  void PlusSamePropertyValue(const AnyRecord& source, const AnyRecord& target);
  void SubSamePropertyValue(const AnyRecord& source, const AnyRecord& target);
  void MultiSamePropertyValue(const AnyRecord& source, const AnyRecord& target, float extraRatio);

  // The first parser of a class stays until it is taken out.
  void RegisterCustomParser(const Type& type, const CustomDeserialize& parser,
                            const CustomSerialize& serializer = nullptr);
  bool UnregisterCustomParser(const Type& type);
  const CustomParser* GetCustomParser(const Type& type) const;
  void AddExceptionListener(const ExceptionListener& listener);
  bool RemoveExceptionListener(const ExceptionListener& listener);

  // The key of a field on the way up or down.
  static std::string getServerName(const Field& field, bool upload);
  // The whole number next to a value, the even one of two; from text, truth value or none as well.
  // Throws when there is none of 32 bits.
  static int ToInt(const JsonValue& value);

 private:
  void DispatchException(const std::string& message, const std::string& stack);

  void fill(const Type& type, void* record, const JsonMap& map);
  void setField(const MappedField& mapped, void* variable, const JsonValue& value);
  void setNumberField(const MappedField& mapped, void* variable, const JsonValue& value);
  void setRecord(const ValueType& type, void* variable, const JsonValue& value);
  void setElements(const ValueType& type, const JsonList& values, void* filled);
  void setElement(const ValueType& element, void* variable, const JsonValue& value);
  void writeField(const MappedField& mapped, const void* variable, JsonMap& map);
  JsonValue writeElement(const ValueType& type, const void* item);

  int mWriteDepth = 0;
  std::vector<CustomParser> mParsers;
  std::vector<ExceptionListener> mExceptionListeners;
  DESCRIBED(JsonDataReflector)
};

}  // namespace VqJson
