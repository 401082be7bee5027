// What a table file holds, row by row. A cell that does not fit its column leaves the field as it
// is, and a row that cannot be read is left out: the log then names the table, the row and the
// cell.
#include "config/core/AConf.h"
#include "config/core/TableFile.h"
#include "core/json/JsonFields.h"
#include "net/requests/ZVSnsProxy.h"

namespace Conf {

namespace {

// The file being read. It has the rows when it holds those of one table.
struct Reading {
  std::string key;
  std::unique_ptr<TableFile> rows;
  // The member of an enumeration that was the last key: the rows of an object stand together.
  const EnumType* members = nullptr;
  std::string word;
  int number = 0;
};
Static<Reading> reading;

// The field of a class that a column fills, unless only the mapper knows.
struct Target {
  const VqJson::MappedField* mapped = nullptr;
  const EnumType* members = nullptr;
  bool isPlain = true;
};

std::vector<Target> targetsOf(const Table& table, const Type& type) {
  const VqJson::FieldsOfKeys& keys = VqJson::fieldsOfKeys(type);
  std::vector<Target> targets(table.columns.size());
  for (std::size_t column = 0; column < targets.size(); ++column) {
    const auto found = keys.find(std::string(table.columns[column]));
    if (found == keys.end()) continue;
    Target& target = targets[column];
    target.mapped = found->second.front();
    target.isPlain = found->second.size() == 1 && !target.mapped->ignoreNull;
    const ValueType& value = *target.mapped->field->type;
    if (value.kind == Kind::Enum) target.members = VqJson::membersOf(value);
  }
  return targets;
}

bool saysFalse(std::string_view text) {
  const bool may = !text.empty() && std::string_view("fF \t\r\n").find(text[0]) != text.npos;
  return may && text::equalsIgnoringCase(text::trim(text), "false");
}

// Reads a cell as the mapper would. False for what is left to it.
bool readPlainly(const Cell& cell, const Target& target, void* record) {
  if (!target.mapped || cell.kind == Cell::None) return true;
  if (!target.isPlain || cell.kind == Cell::Json) return false;
  const Kind kind = target.mapped->field->type->kind;
  void* const variable = target.mapped->field->in(record);
  if (cell.kind == Cell::Text) {
    // Servers write "" for nothing, and "False" for what is not there.
    if (cell.text.empty() && (kind == Kind::Int || kind == Kind::Float)) return true;
    if (target.members) return target.members->parse(cell.text, *static_cast<int*>(variable));
    if (kind == Kind::Int) return text::parse(cell.text, *static_cast<int*>(variable));
    if (kind != Kind::Text || saysFalse(cell.text)) return false;
    *static_cast<std::string*>(variable) = cell.text;
    return true;
  }
  if (kind == Kind::Text) {
    *static_cast<std::string*>(variable) = cell.word();
    return true;
  }
  if (cell.kind != Cell::Number || std::fabs(cell.number) >= 1e9) return false;
  if (kind == Kind::Float) {
    *static_cast<float*>(variable) = static_cast<float>(cell.number);
    return true;
  }
  const int whole = static_cast<int>(cell.number);
  if (whole != cell.number) return false;
  if (kind == Kind::Bool) {
    *static_cast<bool*>(variable) = whole > 0;
    return true;
  }
  if (kind != Kind::Int && kind != Kind::Enum) return false;
  *static_cast<int*>(variable) = whole;
  return true;
}

// None when the mapper must read the row.
std::shared_ptr<void> readPlainly(const TableRow& row, const Type& type,
                                  const std::vector<Target>& targets) {
  std::shared_ptr<void> record = type.make();
  for (const Cell& cell : row) {
    if (!readPlainly(cell, targets[cell.column], record.get())) return nullptr;
  }
  return record;
}

}  // namespace

// A table may ask for one that has waited for its first lookup.
bool AConf::Parse(const std::string& key, const std::string& bts) {
  Reading outer = std::exchange(*reading, Reading{key, nullptr, nullptr, "", 0});
  const bool read = guarded("reading the table " + key, [&] {
    ParseServerConf(bts);
    if (auto* several = dynamic_cast<IParseServerEx*>(this))
      several->ParseServerConfWithKey(key, bts);
  });
  *reading = std::move(outer);
  return read;
}

void AConf::Complain(const TableRow& row, std::string_view what) {
  Log::warning("Table {}, row {}: {}", row.table->name, row.number, what);
}

const TableRows& AConf::DecodeRows(const std::string& bts) {
  mIndex.clear();
  reading->rows = std::make_unique<TableFile>(ZVSnsProxy::DecompressBytes(bts), reading->key);
  return reading->rows->tables.front().rows;
}

TableFile AConf::DecodeTables(const std::string& bts) {
  mIndex.clear();
  return TableFile(ZVSnsProxy::DecompressBytes(bts));
}

const TableRows* AConf::FindRows(const TableFile& tables, const std::string& table) {
  const auto found = std::ranges::find(tables.tables, table, &Table::name);
  return found == tables.tables.end() ? nullptr : &found->rows;
}

const TableRows& AConf::RowsOf(const TableFile& tables, const std::string& table) {
  const TableRows* const rows = FindRows(tables, table);
  if (rows && rows->empty())
    Log::warning("Table {} has no rows: the server must publish what it describes anew", table);
  if (rows) return *rows;
  Log::error("The table {} is missing in its file", table);
  static const TableRows none;
  return none;
}

void AConf::ReadRows(const ValueType& listType, void* list, const TableRows& rows) {
  listType.clear(list);
  listType.resize(list, static_cast<int>(rows.size()));
  if (rows.empty()) return;
  auto* const reflector = VqJson::JsonDataReflector::Instance();
  const TableRow* row = nullptr;
  const VqJson::JsonDataReflector::ExceptionListener listener(
      Owner::always(), [&row](const std::string& message, const std::string&) {
        // Each cell is told twice, and servers write "" for nothing.
        if (!message.starts_with("Can not convert") && !message.ends_with("="))
          Complain(*row, message);
      });
  reflector->AddExceptionListener(listener);
  const Type& type = *listType.element->described();
  const std::vector<Target> targets = targetsOf(*rows.front().table, type);
  const bool isPlain = !reflector->GetCustomParser(type);  // else a row may name its class
  int count = 0;
  for (const TableRow& each : rows) {
    row = &each;
    try {
      if (!each.isRow) throw std::runtime_error("it is no row");
      std::shared_ptr<void> record = isPlain ? readPlainly(each, type, targets) : nullptr;
      if (!record) record = reflector->getObjectFromJsonData(type, each.map()).instance()->record;
      void* const element = listType.at(list, count);
      listType.element->kind == Kind::Shared ? listType.element->setShared(element, record)
                                             : listType.element->copy(element, record.get());
      ++count;
    } catch (const std::exception& error) {
      Complain(each, fmt::format("it is left out: {}", error.what()));
    }
  }
  listType.resize(list, count);
  reflector->RemoveExceptionListener(listener);
}

void AConf::EachKind(const EnumType& kinds, const TableRows& rows, const std::string& column,
                     const std::function<void(int kind, const TableRow& row)>& take) {
  for (const TableRow& row : rows) {
    int kind = 0;
    if (row.isRow && (row.word(column).empty() || ReadKey(kinds, row, column, kind)))
      take(kind, row);
  }
}

bool AConf::ReadKey(const EnumType& members, const TableRow& row, const std::string& column,
                    int& number) {
  const std::string word = row.word(column);
  const bool isLast = reading->members == &members && reading->word == word;
  if (isLast || members.parse(word, reading->number)) {
    reading->members = &members;
    reading->word = word;
    number = reading->number;
    return true;
  }
  Complain(row, fmt::format("it is left out: {} is \"{}\"", column, word));
  return false;
}

}  // namespace Conf
