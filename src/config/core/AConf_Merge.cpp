// How rows become records: one record for each object, with one record more for each of its levels.
#include "config/core/AConf.h"
#include "config/core/ISerialConf.h"
#include "config/core/TableFile.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/JsonFields.h"
#include "core/json/ServerNameAttribute.h"

namespace Conf {

using VqJson::AnyRecord;

namespace {

// A new record at the end of a list of shared ones.
AnyRecord append(const ValueType& listType, void* list, const Type& type) {
  const std::shared_ptr<void> made = type.make();
  // The cast to the list's element class can move the address, so the list entry gets both
  // pointers: made for the ownership, element for the access. A class that does not fit the list
  // gives null.
  void* const element = made ? type.cast(made.get(), *listType.element->described()) : nullptr;
  if (!element || listType.element->kind != Kind::Shared)
    throw std::logic_error("a row cannot become a " + type.name);
  const int count = std::max(0, listType.count(list));
  listType.resize(list, count + 1);
  listType.element->setShared(listType.at(list, count), {made, element});
  return Value::Instance{&type, made.get(), {}, {}};
}

template <class Number>
bool readNumber(const Cell& cell, Number& number) {
  // Below 1e9 a number fits an int, so the cast cannot overflow. An int takes only whole numbers
  // here: 3.0 becomes 3, while 2.5 goes on to the text parse.
  if (cell.kind == Cell::Number && std::fabs(cell.number) < 1e9) {
    const auto taken = static_cast<Number>(cell.number);
    if (std::is_floating_point_v<Number> || taken == cell.number) {
      number = taken;
      return true;
    }
  }
  return text::parse(cell.kind == Cell::Text ? cell.text : cell.word(), number);
}

// False leaves the variable as it is: the cell does not fit.
bool readCell(const Cell& cell, const ValueType& type, const EnumType* members, void* variable) {
  switch (type.kind) {
    case Kind::Int:
      return readNumber(cell, *static_cast<int*>(variable));
    case Kind::Float:
      return readNumber(cell, *static_cast<float*>(variable));
    case Kind::Text:
    case Kind::OptionalText: {
      std::string& text = type.kind == Kind::Text
                              ? *static_cast<std::string*>(variable)
                              : static_cast<std::optional<std::string>*>(variable)->emplace();
      cell.kind == Cell::Text ? text = cell.text : text = cell.word();
      return true;
    }
    case Kind::Enum: {
      int& member = *static_cast<int*>(variable);
      return members && cell.kind == Cell::Text ? members->parse(cell.text, member)
                                                : readNumber(cell, member);
    }
    case Kind::Bool: {
      const std::string truth = cell.word();
      // Only true and false, in any case, are taken; a word such as "1" leaves the variable alone.
      const bool yes = text::equalsIgnoringCase(truth, "True");
      if (!yes && !text::equalsIgnoringCase(truth, "False")) return false;
      *static_cast<bool*>(variable) = yes;
      return true;
    }
    default:
      return false;
  }
}

}  // namespace

// How the columns of a table fill the records of a class.
struct RecordColumns {
  struct Column {
    const Field* field = nullptr;  // none when no field takes it
    const VqJson::IgnoreNullAttribute* absent = nullptr;
    const EnumType* members = nullptr;
    // The member of an enumeration that was read last: rows repeat them.
    std::string_view word;
    int member = 0;
  };
  const Type& type;
  std::vector<Column> columns;
  // The list for levels of that class.
  const Type* level = nullptr;
  const Field* levels = nullptr;
};

namespace {

// Matches columns to fields once for a table and class and finds the result again by the address
// of the class. The entries are shared pointers, so a returned reference stays valid when
// table.records grows.
RecordColumns& columnsOf(const Table& table, const Type& type) {
  for (const std::shared_ptr<RecordColumns>& known : table.records) {
    if (&known->type == &type) return *known;
  }
  const auto made = std::make_shared<RecordColumns>(RecordColumns{type, {}, nullptr, nullptr});
  made->columns.reserve(table.columns.size());
  for (const std::string_view name : table.columns) {
    const Field* const field = type.field(name);
    const bool takes = field && !field->address && !field->part;
    // Added also for a column that no field takes, because cell.column is the index into this
    // list.
    RecordColumns::Column& column = made->columns.emplace_back();
    if (!takes) continue;
    column.field = field;
    column.absent = field->marks.find<VqJson::IgnoreNullAttribute>();
    if (field->type->kind == Kind::Enum) column.members = VqJson::membersOf(*field->type);
  }
  table.records.push_back(made);
  return *made;
}

bool isListOf(const ValueType& type, const Type& wanted) {
  if (type.kind != Kind::List && type.kind != Kind::SharedList) return false;
  const Type* element = type.element->described();
  // Either class may be the more special one: a record may declare its list for a base of the
  // wanted class or for a class derived from it.
  return element && (element->is(wanted) || wanted.is(*element));
}

}  // namespace

// Finds the record of a row by the converted values of its keys, or appends one, and lets
// CopyCombatDataToObject add the row to it. Records stand in the order of their first rows. An
// empty key list puts all rows into one record.
void AConf::MergeRows(const ValueType& listType, void* list, const Type& recordType,
                      const Type& upgradeType, const TableRows& rows,
                      const std::vector<std::string>& keys, const KeyOf& keyOf) {
  std::vector<const Field*> keyFields;
  for (const std::string& key : keys) {
    keyFields.push_back(recordType.field(key));
    // Checked before the list is cleared, so a wrong key name leaves the former rows in place.
    if (!keyFields.back()) throw std::logic_error(recordType.name + " has no field " + key);
  }
  // The pointer former leads into this map, whose elements stay where they are when it grows.
  std::unordered_map<std::string, AnyRecord> records;  // by the texts of their keys
  std::vector<Value> values(keys.size());
  std::string together;
  // The rows of an object mostly stand together: the next one may have the cells of its keys.
  AnyRecord* former = nullptr;
  std::vector<Cell> formerCells(keys.size()), cells(keys.size());

  listType.clear(list);
  for (const TableRow& row : rows) {
    for (std::size_t i = 0; i < keys.size(); ++i) {
      const Cell* const cell = row.find(keys[i]);
      cells[i] = cell ? *cell : Cell();
    }
    if (!former || cells != formerCells) {
      // Stays null when the row is left out, so the next row has its keys worked out afresh.
      former = nullptr;
      together.clear();
      for (std::size_t i = 0; i < keys.size(); ++i) {
        values[i] = row.isRow ? keyOf(row, *keyFields[i]) : Value();
        // The line break keeps the keys apart: 1 and 23 give "1\n23\n", while 12 and 3 give
        // "12\n3\n".
        together += values[i].text() + '\n';
      }
      if (std::ranges::any_of(values, &Value::isNone)) {
        Complain(row, "it is left out: it has no usable " + text::join(keys, " or "));
        continue;
      }
    }
    AnyRecord& record = former ? *former : records.try_emplace(together, nullptr).first->second;
    // A new entry has no type yet, which must be tested first because HasKeys reads through it.
    if (!former && (!record.instance.type || !HasKeys(record, keys, values)))
      record = append(listType, list, SerialConfType(recordType, row));
    CopyCombatDataToObject(row, record, SerialUpConfType(upgradeType, record));
    // Keys that their fields don't take as they are make a record of every row.
    if (!former && HasKeys(record, keys, values)) {
      former = &record;
      formerCells = cells;
    }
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

// If record and level class both have hitPoints, three rows with 100, 200 and 300 leave 300 in the
// record and one level entry for each of the three values.
void AConf::CopyCombatDataToObject(const TableRow& row, const AnyRecord& record,
                                   const Type& upgradeType) {
  CopySameProperties(row, record);
  RecordColumns& columns = columnsOf(*row.table, *record.instance.type);
  // The level list is searched again only when the level class differs from that of the last call
  // for this table and record class.
  if (std::exchange(columns.level, &upgradeType) != &upgradeType)
    columns.levels = GetUpgradeField(record, upgradeType);
  const Field* const levels = columns.levels;
  if (!levels) return;
  const Type& element = *levels->type->element->described();
  // A list of base records gets the more special class asked for; a list whose own class is the
  // more special one keeps to that.
  CopySameProperties(row, append(*levels->type, levels->in(record.instance.pointer),
                                 upgradeType.is(element) ? upgradeType : element));
}

void AConf::CopySameProperties(const TableRow& row, const AnyRecord& record) {
  RecordColumns& columns = columnsOf(*row.table, *record.instance.type);
  for (const Cell& cell : row) {
    RecordColumns::Column& column = columns.columns[cell.column];
    // A cell without a value is skipped, so the row of a later level does not wipe what an earlier
    // one gave.
    if (!column.field || cell.kind == Cell::None) continue;
    if (column.absent && column.absent->IsNull(cell.value())) continue;
    const ValueType& type = *column.field->type;
    void* const variable = column.field->in(record.instance.pointer);
    // Empty text is excluded because column.word starts out empty: it would match and set member 0
    // without being read.
    const bool isMember = type.kind == Kind::Enum && cell.kind == Cell::Text && !cell.text.empty();
    if (isMember && cell.text == column.word) {
      *static_cast<int*>(variable) = column.member;
    } else if (readCell(cell, type, column.members, variable)) {
      // The word is a view of the cell's text and owns nothing, so that text must live as long as
      // the cached columns.
      if (isMember) column.word = cell.text, column.member = *static_cast<int*>(variable);
    } else if (const std::string word = cell.word(); !word.empty()) {
      Complain(row, fmt::format("{} cannot be \"{}\"", column.field->name, word));
    }
  }
}

const Field* AConf::GetUpgradeField(const AnyRecord& record, const Type& upgradeType) {
  for (const Field& field : record.instance.type->fields) {
    // The first fitting list wins, so the order of the fields matters in a class with several.
    if (isListOf(*field.type, upgradeType)) return &field;
  }
  return nullptr;
}

Value AConf::ConvertType(const ValueType& type, const Cell& cell) {
  const std::shared_ptr<void> variable = type.make();
  const EnumType* const members = type.kind == Kind::Enum ? VqJson::membersOf(type) : nullptr;
  const bool fits = variable && readCell(cell, type, members, variable.get());
  return fits ? Value::from(type, variable.get()) : Value();
}

const Type& AConf::SerialConfType(const Type& declared, const TableRow& row) {
  const std::string name = declared.is(typeOf<ISerialConf>()) ? row.word("cls_type") : "";
  if (name.empty()) return declared;
  const Type* named = Type::find(name);
  // The named class must derive from the declared one, since the record goes into a list made for
  // that.
  if (named && named->is(declared) && named->canMake()) return *named;
  Complain(row, fmt::format("the class {} is no {}", name, declared.name));
  return declared;
}

const Type& AConf::SerialUpConfType(const Type& declaredUp, const AnyRecord& record) {
  void* serial = record.instance.type->cast(record.instance.pointer, typeOf<ISerialConf>());
  const Type* named = serial ? static_cast<ISerialConf*>(serial)->GetUpConfType() : nullptr;
  return named ? *named : declaredUp;
}

Value AConf::CheckObjectIdKey(const TableRow& row, const std::string& key) {
  return row.value(key);
}

Value AConf::CheckStringIntKey(const TableRow& row, const ValueType& type, const std::string& key) {
  const std::string word = row.word(key);
  if (word.empty()) return {};
  if (type.kind == Kind::Text) return word;
  int number = 0;
  // A word that is no number gives 0 rather than no value, so MergeRows does not leave its row
  // out.
  return text::parse(word, number) ? number : 0;
}

Value AConf::CheckEnumKeyVal(const TableRow& row, const ValueType& type, const std::string& key) {
  const Cell* const cell = type.kind == Kind::Enum ? row.find(key) : nullptr;
  // A word that names no member gives no value, and MergeRows then leaves the row out.
  return cell ? ConvertType(type, *cell) : CheckStringIntKey(row, type, key);
}

}  // namespace Conf
