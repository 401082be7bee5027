// How rows become records: one record for each object, with one record more for each of its levels.
#include "config/core/AConf.h"
#include "config/core/ISerialConf.h"
#include "core/JsonDataReflector.h"
#include "core/ServerNameAttribute.h"

namespace Conf {

using VqJson::AnyRecord;

namespace {

// A new record at the end of a list of shared ones.
AnyRecord append(const ValueType& listType, void* list, const Type& type) {
  const std::shared_ptr<void> made = type.make();
  void* const element = made ? type.cast(made.get(), *listType.element->described()) : nullptr;
  if (!element || listType.element->kind != Kind::Shared)
    throw std::logic_error("a row cannot become a " + type.name);
  const int count = std::max(0, listType.count(list));
  listType.resize(list, count + 1);
  listType.element->setShared(listType.at(list, count), {made, element});
  return Value::Instance{&type, made.get(), {}, {}};
}

// What a cell says as a number, without its text where it holds one.
template <class Number>
bool readNumber(const JsonValue& cell, Number& number) {
  if (const double* const given = cell.get<double>(); given && std::fabs(*given) < 1e9) {
    const auto taken = static_cast<Number>(*given);
    if (std::is_floating_point_v<Number> || taken == *given) {
      number = taken;
      return true;
    }
  }
  const std::string* const word = cell.get<std::string>();
  return text::parse(word ? *word : cell.text(), number);
}

const EnumType* membersOf(const ValueType& type) {
  static std::unordered_map<const ValueType*, const EnumType*> known;
  const auto [place, isNew] = known.try_emplace(&type);
  if (isNew) place->second = EnumType::find(type.name);
  return place->second;
}

// False leaves the variable as it is: the cell does not fit.
bool readCell(const JsonValue& cell, const ValueType& type, void* variable) {
  const std::string* const word = cell.get<std::string>();
  switch (type.kind) {
    case Kind::Int:
      return readNumber(cell, *static_cast<int*>(variable));
    case Kind::Float:
      return readNumber(cell, *static_cast<float*>(variable));
    case Kind::Text:
      *static_cast<std::string*>(variable) = word ? *word : cell.text();
      return true;
    case Kind::OptionalText:
      *static_cast<std::optional<std::string>*>(variable) = word ? *word : cell.text();
      return true;
    case Kind::Enum: {
      const EnumType* const members = membersOf(type);
      int member = 0;
      const bool known = word && members ? members->parse(*word, member) : readNumber(cell, member);
      if (known) *static_cast<int*>(variable) = member;
      return known;
    }
    case Kind::Bool: {
      const std::string truth = cell.text();
      const bool yes = text::equalsIgnoringCase(truth, "True");
      if (!yes && !text::equalsIgnoringCase(truth, "False")) return false;
      *static_cast<bool*>(variable) = yes;
      return true;
    }
    default:
      return false;
  }
}

// The fields of a class by the place of their column: the rows of a table are mostly alike.
struct Columns {
  struct Column {
    std::string name;
    const Field* field = nullptr;  // none when no field takes it
    const VqJson::IgnoreNullAttribute* absent = nullptr;
    // The member of an enumeration that was read last: rows repeat them.
    std::string word;
    int member = 0;
  };
  const Type& type;
  std::vector<Column> columns;
  // The list for levels of that class.
  const Type* level = nullptr;
  const Field* levels = nullptr;

  Column& at(std::size_t place, const std::string& name) {
    if (place >= columns.size()) columns.resize(place + 1);
    Column& column = columns[place];
    if (column.name == name) return column;
    const Field* const field = type.field(name);
    const bool takes = field && !field->address && !field->part;
    column = {name, takes ? field : nullptr, nullptr, {}, 0};
    if (takes) column.absent = field->marks.find<VqJson::IgnoreNullAttribute>();
    return column;
  }
};

Columns& columnsOf(const Type& type) {
  static std::unordered_map<const Type*, Columns> known;
  return known.try_emplace(&type, Columns{type, {}, {}, {}}).first->second;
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
  std::vector<const Field*> keyFields;
  for (const std::string& key : keys) {
    keyFields.push_back(recordType.field(key));
    if (!keyFields.back()) throw std::logic_error(recordType.name + " has no field " + key);
  }
  std::unordered_map<std::string, AnyRecord> records;  // by the texts of their keys
  std::vector<Value> values(keys.size());
  std::string together;

  listType.clear(list);
  for (const JsonValue& row : rows) {
    together.clear();
    for (std::size_t i = 0; i < keys.size(); ++i) {
      values[i] = row.map() ? keyOf(*row.map(), *keyFields[i]) : Value();
      together += values[i].text() + '\n';
    }
    if (std::ranges::any_of(values, &Value::isNone)) {
      Complain(row.map(), "it is left out: it has no usable " + text::join(keys, " or "));
      continue;
    }
    AnyRecord& record = records.try_emplace(together, nullptr).first->second;
    if (!record.instance.type || !HasKeys(record, keys, values)) {
      record = append(listType, list, SerialConfType(recordType, *row.map()));
    }
    CopyCombatDataToObject(*row.map(), record, SerialUpConfType(upgradeType, record));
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
  Columns& columns = columnsOf(*record.instance.type);
  if (std::exchange(columns.level, &upgradeType) != &upgradeType)
    columns.levels = GetUpgradeField(record, upgradeType);
  const Field* const levels = columns.levels;
  if (!levels) return;
  const Type& element = *levels->type->element->described();
  CopySameProperties(row, append(*levels->type, levels->in(record.instance.pointer),
                                 upgradeType.is(element) ? upgradeType : element));
}

void AConf::CopySameProperties(const JsonMap& row, const AnyRecord& record) {
  Columns& columns = columnsOf(*record.instance.type);
  std::size_t place = 0;
  for (const auto& [name, cell] : row) {
    Columns::Column& column = columns.at(place++, name);
    if (!column.field || cell.isNone()) continue;
    if (column.absent && column.absent->IsNull(cell)) continue;
    const ValueType& type = *column.field->type;
    void* const variable = column.field->in(record.instance.pointer);
    const std::string* const word = cell.get<std::string>();
    const bool isMember = word && type.kind == Kind::Enum;
    if (isMember && !word->empty() && *word == column.word) {
      *static_cast<int*>(variable) = column.member;
    } else if (readCell(cell, type, variable)) {
      if (isMember) column.word = *word, column.member = *static_cast<int*>(variable);
    } else if (const std::string text = cell.text(); !text.empty()) {
      Complain(&row, fmt::format("{} cannot be \"{}\"", name, text));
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
  const std::shared_ptr<void> variable = type.make ? type.make() : nullptr;
  const bool fits = variable && readCell(value, type, variable.get());
  return fits ? Value::from(type, variable.get()) : Value();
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
