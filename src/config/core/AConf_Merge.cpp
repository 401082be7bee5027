// How rows become records: one record for each object, with one record more for each of its levels.
#include "config/core/AConf.h"
#include "config/core/ISerialConf.h"
#include "core/JsonDataReflector.h"
#include "core/ServerNameAttribute.h"

namespace Conf {

using VqJson::AnyRecord;

namespace {

AnyRecord recordOf(const Value::Instance& instance) {
  AnyRecord record(nullptr);
  record.instance = instance;
  return record;
}

Value make(const Type& type) {
  const std::shared_ptr<void> made = type.make();
  if (!made) throw std::logic_error("a row cannot become a " + type.name);
  return Value::Instance{&type, made.get(), {}, made};
}

void append(const ValueType& listType, void* list, const Value& record) {
  const int count = std::max(0, listType.count(list));
  listType.resize(list, count + 1);
  record.to(*listType.element, listType.at(list, count));
}

bool isListOf(const ValueType& type, const Type& wanted) {
  if (type.kind != Kind::List && type.kind != Kind::SharedList) return false;
  const Type* element = type.element->described();
  return element && (element->is(wanted) || wanted.is(*element));
}

}  // namespace

void AConf::MergeRows(const ValueType& listType, void* list, const Type& recordType,
                      const Type& upgradeType, const JsonList& rows,
                      const std::vector<std::string>& keys, const KeyOf& keyOf) {
  const auto keysOf = [&](const JsonMap& row) {
    std::vector<Value> values;
    for (const std::string& key : keys) {
      const Field* field = recordType.field(key);
      if (!field) throw std::logic_error(recordType.name + " has no field " + key);
      values.push_back(keyOf(row, *field));
    }
    return values;
  };
  // The rows of an object mostly stand together: the newest record is looked at first.
  const auto find = [&](const std::vector<Value>& values) -> Value {
    for (int i = listType.count(list) - 1; i >= 0; --i) {
      const Value record = Value::from(*listType.element, listType.at(list, i));
      if (HasKeys(recordOf(*record.instance()), keys, values)) return record;
    }
    return {};
  };

  listType.clear(list);
  for (const JsonValue& row : rows) {
    const std::vector<Value> values = row.map() ? keysOf(*row.map()) : std::vector<Value>(1);
    if (std::ranges::any_of(values, &Value::isNone)) {
      Complain(row.map(), "it is left out: it has no usable " + text::join(keys, " or "));
      continue;
    }
    Value record = find(values);
    if (record.isNone())
      append(listType, list, record = make(SerialConfType(recordType, *row.map())));
    const AnyRecord target = recordOf(*record.instance());
    CopyCombatDataToObject(*row.map(), target, SerialUpConfType(upgradeType, target));
  }
}

bool AConf::HasKeys(const AnyRecord& record, const std::vector<std::string>& keys,
                    const std::vector<Value>& values) {
  for (std::size_t i = 0; i < keys.size(); ++i) {
    const Field* field = record.instance.type->field(keys[i]);
    if (!field || !(field->get(record.instance.pointer) == values[i])) return false;
  }
  return true;
}

void AConf::CopyCombatDataToObject(const JsonMap& row, const AnyRecord& record,
                                   const Type& upgradeType) {
  CopySameProperties(row, record);
  const Field* levels = GetUpgradeField(record, upgradeType);
  if (!levels) return;
  const Type& element = *levels->type->element->described();
  const Value level = make(upgradeType.is(element) ? upgradeType : element);
  CopySameProperties(row, recordOf(*level.instance()));
  append(*levels->type, levels->in(record.instance.pointer), level);
}

void AConf::CopySameProperties(const JsonMap& row, const AnyRecord& record) {
  for (const Field& field : record.instance.type->fields) {
    const JsonValue* cell = field.address || field.part ? nullptr : row.find(field.name);
    if (!cell || cell->isNone()) continue;
    const auto* absent = field.marks.find<VqJson::IgnoreNullAttribute>();
    if (absent && absent->IsNull(*cell)) continue;
    const Value value = ConvertType(*field.type, *cell);
    if (!value.isNone()) {
      field.set(record.instance.pointer, value);
    } else if (const std::string word = cell->text(); !word.empty()) {
      Complain(&row, fmt::format("{} cannot be \"{}\"", field.name, word));
    }
  }
}

const Field* AConf::GetUpgradeField(const AnyRecord& record, const Type& upgradeType) {
  for (const Field& field : record.instance.type->fields) {
    if (isListOf(*field.type, upgradeType)) return &field;
  }
  return nullptr;
}

Value AConf::ConvertType(const ValueType& type, const JsonValue& value) {
  const std::string word = value.text();
  int whole = 0;
  float number = 0;
  switch (type.kind) {
    case Kind::Int:
      return text::parse(word, whole) ? Value(whole) : Value();
    case Kind::Text:
    case Kind::OptionalText:
      return word;
    case Kind::Enum: {
      const EnumType* members = EnumType::find(type.name);
      return members && members->parse(word, whole) ? Value(whole) : Value();
    }
    case Kind::Float:
      return text::parse(word, number) ? Value(number) : Value();
    case Kind::Bool:
      if (text::equalsIgnoringCase(word, "True")) return true;
      return text::equalsIgnoringCase(word, "False") ? Value(false) : Value();
    default:
      return {};
  }
}

const Type& AConf::SerialConfType(const Type& declared, const JsonMap& row) {
  const JsonValue* name = row.find("cls_type");
  if (!name || name->isNone() || !declared.is(typeOf<ISerialConf>())) return declared;
  const Type* named = Type::find(name->text());
  if (named && named->is(declared) && named->canMake()) return *named;
  Complain(&row, fmt::format("the class {} is no {}", name->text(), declared.name));
  return declared;
}

const Type& AConf::SerialUpConfType(const Type& declaredUp, const AnyRecord& record) {
  void* serial = record.instance.type->cast(record.instance.pointer, typeOf<ISerialConf>());
  const Type* named = serial ? static_cast<ISerialConf*>(serial)->GetUpConfType() : nullptr;
  return named ? *named : declaredUp;
}

Value AConf::CheckObjectIdKey(const JsonMap& row, const std::string& key) { return row.get(key); }

Value AConf::CheckStringIntKey(const JsonMap& row, const ValueType& type, const std::string& key) {
  const std::string word = row.get(key).text();
  if (word.empty()) return {};
  if (type.kind == Kind::Text) return word;
  int number = 0;
  return text::parse(word, number) ? number : 0;
}

Value AConf::CheckEnumKeyVal(const JsonMap& row, const ValueType& type, const std::string& key) {
  if (type.kind != Kind::Enum || !row.contains(key)) return CheckStringIntKey(row, type, key);
  return ConvertType(type, row.get(key));
}

}  // namespace Conf
