// The fields of a class that JSON reaches, with what their marks say. Worked out once for each
// class: replies hold records by the thousand.
#pragma once

#include "core/json/ServerNameAttribute.h"

namespace VqJson {

struct MappedField {
  const Field* field = nullptr;
  std::string downloadName, uploadName;
  bool read = true, written = true;
  const IgnoreNullAttribute* ignoreNull = nullptr;
  const IgnoreDefaultAttribute* ignoreDefault = nullptr;
};

// Its own fields in the order declared, then the inherited ones; of static fields only its own.
const std::vector<MappedField>& mappedFields(const Type& type);
// Those that are read, by their keys.
using FieldsOfKeys = std::unordered_map<std::string, std::vector<const MappedField*>>;
const FieldsOfKeys& fieldsOfKeys(const Type& type);

// Of an enumeration's type, once it was asked for; none when it is not described.
const EnumType* membersOf(const ValueType& type);
// Vectors, colours and the like, which are no records.
bool isStructure(const ValueType& type);
// Structures, truth values and all numbers other than int: in lists only a parser of their own
// gives them a JSON form.
bool needsParser(const ValueType& type);
// Maps and lists that hold JSON as it came. The mapper passes them over.
bool isRaw(const ValueType& type);

}  // namespace VqJson
