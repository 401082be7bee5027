// Copies and sums between records that share names of fields. What does not fit is skipped.
#include "core/json/JsonDataReflector.h"
#include "core/json/JsonFields.h"

namespace VqJson {

namespace {

// A field's address together with its description. as compares descriptions by address, so it
// gives null for any other type and never converts: a float is not seen as an int. It refers to
// the record and is valid only while that lives.
struct Variable {
  const ValueType& type;
  void* at;
  template <class T>
  T* as() const {
    return &type == valueTypeOf<T>() ? static_cast<T*>(at) : nullptr;
  }
};

// A static field is one variable for all records of a class, so a plain copy skips it, while sums
// and products visit it.
enum class Statics { Skip, Visit };

template <class Visit>
void eachPair(const AnyRecord& source, const AnyRecord& target, Statics statics, Visit visit) {
  const Value::Instance &from = source.instance, &to = target.instance;
  if (!from.pointer || !to.pointer) return;
  // The source decides which fields are visited. They are paired by their declared names, not by
  // their JSON keys, and the read and written flags play no part.
  for (const MappedField& mapped : mappedFields(*from.type)) {
    const Field& field = *mapped.field;
    if (field.address && statics == Statics::Skip) continue;
    const Field* const same = to.type->field(field.name);
    if (!same || same->part) continue;
    visit(Variable{*field.type, field.in(from.pointer)},
          Variable{*same->type, same->in(to.pointer)});
  }
}

bool isObject(const ValueType& type) {
  return type.kind == Kind::Shared || type.kind == Kind::Ref || type.kind == Kind::Record;
}
bool isText(const ValueType& type) {
  return type.kind == Kind::Text || type.kind == Kind::OptionalText;
}

void replace(const Variable& from, const Variable& to) {
  // The same type is copied whole. Different types meet only as object with object or text with
  // text, such as a string into an optional one; an int does not go into a float field.
  if (&from.type == &to.type) {
    if (to.type.copy) to.type.copy(to.at, from.at);
  } else if ((isObject(from.type) && isObject(to.type)) || (isText(from.type) && isText(to.type))) {
    Value::from(from.type, from.at).to(to.type, to.at);
  }
}

template <class Sum>
void sum(const AnyRecord& source, const AnyRecord& target, Sum sum) {
  eachPair(source, target, Statics::Visit, [&](const Variable& from, const Variable& to) {
    // The result says whether the target is a T, not whether anything was added. An int target
    // with a float source is thus left alone and does not reach replace. The target is the first
    // operand: with minus, target 5 and source 3 give 2.
    const auto number = [&]<class T>(T* value) {
      const T* const added = from.as<T>();
      if (value && added) *value = sum(*value, *added);
      return value != nullptr;
    };
    if (!number(to.as<int>()) && !number(to.as<float>()) && !number(to.as<double>()))
      replace(from, to);
  });
}

}  // namespace

void JsonDataReflector::CopySamePropertyValue(const AnyRecord& source, const AnyRecord& target) {
  eachPair(source, target, Statics::Skip, replace);
}

void JsonDataReflector::PlusSamePropertyValue(const AnyRecord& source, const AnyRecord& target) {
  sum(source, target, std::plus<>());
}

void JsonDataReflector::SubSamePropertyValue(const AnyRecord& source, const AnyRecord& target) {
  sum(source, target, std::minus<>());
}

// Whole numbers are scaled by a float of the same name, in single precision.
void JsonDataReflector::MultiSamePropertyValue(const AnyRecord& source, const AnyRecord& target,
                                               float extraRatio) {
  // The type of the target decides. With a source of 0.5 and an extraRatio of 1, an int of 10
  // becomes (0.5 + 1) * 10 = 15. A number whose source has not the wanted type keeps its value.
  eachPair(source, target, Statics::Visit, [&](const Variable& from, const Variable& to) {
    const float* const ratio = from.as<float>();
    const double* const wideRatio = from.as<double>();
    if (int* const whole = to.as<int>()) {
      if (ratio) *whole = num::toInt((*ratio + extraRatio) * static_cast<float>(*whole));
    } else if (float* const number = to.as<float>()) {
      if (ratio) *number = (*ratio + extraRatio) * *number;
    } else if (double* const wide = to.as<double>()) {
      if (wideRatio) *wide = (*wideRatio + extraRatio) * *wide;
    } else {
      replace(from, to);
    }
  });
}

void JsonDataReflector::CopyCustomTypeFieldsToHashtable(
    const AnyRecord& object, JsonMap& map, const std::vector<const ValueType*>& types) {
  if (!object.instance.pointer) return;
  for (const MappedField& mapped : mappedFields(*object.instance.type)) {
    const Field& field = *mapped.field;
    // Types are compared by address, so only exactly the listed types match.
    if (std::ranges::find(types, field.type) == types.end()) continue;
    // A key that is already there ends the copy; entries added before it stay in the map.
    if (!map.add(mapped.downloadName, field.get(object.instance.pointer)))
      throw std::invalid_argument("the map already holds " + mapped.downloadName);
  }
}

}  // namespace VqJson
