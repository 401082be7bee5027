// What the parts of components refer to, and what is missing.
#pragma once

#include "engine/object/Component.h"

inline bool refers(const ValueType& type) {
  if (type.kind == Kind::Ref) return true;
  if (type.kind != Kind::Record) return type.count && type.element && refers(*type.element);
  const Type* const record = type.described();
  return record && std::ranges::any_of(record->fields,
                                       [](const Field& field) { return refers(*field.type); });
}

// What a part leaves open: a reference to nothing, a list without a single one, and the same in its
// records.
inline void collectUnset(const std::string& name, const ValueType& type, void* value,
                         std::set<std::string>& unset) {
  if (!refers(type)) return;
  if (type.kind == Kind::Ref) {
    if (!type.get(value)) unset.insert(name);
  } else if (type.kind == Kind::Record) {
    for (const Field& field : type.described()->fields)
      collectUnset(name + "." + field.name, *field.type, field.in(value), unset);
  } else {
    const int count = type.count(value);
    if (count < 1) unset.insert(name);
    for (int i = 0; i < count; ++i) collectUnset(name, *type.element, type.at(value, i), unset);
  }
}
