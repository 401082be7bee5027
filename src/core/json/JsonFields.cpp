/*
 * Works out which fields of a class JSON reaches and sorts types by how the mapper treats them.
 * The tables are built at the first request for a type and then kept, by the address of its
 * description. fieldsOfKeys stores pointers into the vectors of mappedFields, so these must not
 * change once built.
 */
#include "core/json/JsonFields.h"

#include "core/json/JsonDataReflector.h"

namespace VqJson {

const std::vector<MappedField>& mappedFields(const Type& type) {
  static std::unordered_map<const Type*, std::vector<MappedField>> known;
  // One step both looks up and inserts. References handed out stay valid, because
  // std::unordered_map does not move its elements when it grows.
  const auto [place, isNew] = known.try_emplace(&type);
  std::vector<MappedField>& all = place->second;
  if (!isNew) return all;
  for (const Field& field : type.fields) {
    if (field.part || (field.address && field.owner != &type)) continue;
    const Marks& marks = field.marks;
    // An ignored field loses both flags but stays in the list, since copies between records still
    // use it.
    const bool ignored = marks.find<IgnoreFieldAttribute>();
    all.push_back({.field = &field,
                   .downloadName = JsonDataReflector::getServerName(field, false),
                   .uploadName = JsonDataReflector::getServerName(field, true),
                   .read = !ignored && !marks.find<NoDecode>(),
                   .written = !ignored && !marks.find<NoEncode>(),
                   .ignoreNull = marks.find<IgnoreNullAttribute>(),
                   .ignoreDefault = marks.find<IgnoreDefaultAttribute>()});
  }
  return all;
}

const FieldsOfKeys& fieldsOfKeys(const Type& type) {
  static std::unordered_map<const Type*, FieldsOfKeys> known;
  const auto [place, isNew] = known.try_emplace(&type);
  if (!isNew) return place->second;
  for (const MappedField& mapped : mappedFields(type)) {
    // Fields with the same key are gathered under it, and each receives the value.
    if (mapped.read) place->second[mapped.downloadName].push_back(&mapped);
  }
  return place->second;
}

const EnumType* membersOf(const ValueType& type) {
  static std::unordered_map<const ValueType*, const EnumType*> known;
  const auto [place, isNew] = known.try_emplace(&type);
  // A miss is kept too: an enumeration described after the first request is not found later.
  if (isNew) place->second = EnumType::find(type.name);
  return place->second;
}

bool isStructure(const ValueType& type) {
  static const Type* const all[] = {&typeOf<Vec2>(),   &typeOf<Vec3>(), &typeOf<Quat>(),
                                    &typeOf<Mat4>(),   &typeOf<Rect>(), &typeOf<Color>(),
                                    &typeOf<Bounds>(), &typeOf<Ray>(),  &typeOf<Plane>()};
  return type.kind == Kind::Record && std::ranges::find(all, type.described()) != std::end(all);
}

bool needsParser(const ValueType& type) {
  switch (type.kind) {
    case Kind::Bool:
    case Kind::Int16:
    case Kind::Int64:
    case Kind::Byte:
    case Kind::Char:
    case Kind::Float:
    case Kind::Double:
      return true;
    default:
      return isStructure(type);
  }
}

bool isRaw(const ValueType& type) {
  // The element is null for types that are no collections, so it is tested first.
  return type.kind == Kind::Any || type.kind == Kind::SharedMap ||
         (type.element && type.element->kind == Kind::Any);
}

}  // namespace VqJson
