// What a table file holds, row by row. A cell that does not fit its column leaves the field as it
// is, and a row that cannot be read is left out: the log then names the table, the row and the
// cell.
#include "config/core/AConf.h"
#include "net/ZVSnsProxy.h"

namespace Conf {

namespace {

// The table being read, for the log.
struct Reading {
  std::string table;
  JsonValue rows;
};
Static<Reading> reading;

}  // namespace

// A table may ask for one that has waited for its first lookup.
bool AConf::Parse(const std::string& key, const std::string& bts) {
  const Reading outer = std::exchange(*reading, {key, nullptr});
  const bool read = guarded("reading the table " + key, [&] {
    ParseServerConf(bts);
    if (auto* several = dynamic_cast<IParseServerEx*>(this))
      several->ParseServerConfWithKey(key, bts);
  });
  *reading = outer;
  return read;
}

void AConf::NameTable(const std::string& table, const JsonValue& rows) { *reading = {table, rows}; }

void AConf::Complain(const JsonMap* row, std::string_view what) {
  const JsonList* const rows = reading->rows.list();
  const auto isRow = [&](const JsonValue& one) { return one.map() == row; };
  const std::ptrdiff_t number = rows ? std::ranges::find_if(*rows, isRow) - rows->begin() + 1 : 0;
  Log::warning("Table {}, row {}: {}", reading->table, number, what);
}

const JsonList& AConf::DecodeRows(const std::string& bts) {
  mIndex.clear();
  const JsonValue rows = ZVSnsProxy::jsonDecode(ZVSnsProxy::DecompressBytes(bts));
  if (!rows.list()) throw std::runtime_error("the file holds no list of rows");
  reading->rows = rows;
  return *reading->rows.list();
}

std::shared_ptr<JsonMap> AConf::DecodeTables(const std::string& bts) {
  mIndex.clear();
  const JsonValue tables = ZVSnsProxy::jsonDecode(ZVSnsProxy::DecompressBytes(bts));
  if (!tables.map()) throw std::runtime_error("the file holds no tables");
  return *tables.get<JsonValue::Map>();
}

const JsonList* AConf::FindRows(const JsonMap& tables, const std::string& table) {
  const JsonValue* const rows = tables.find(table);
  if (!rows || !rows->list()) return nullptr;
  NameTable(table, *rows);
  return rows->list();
}

const JsonList& AConf::RowsOf(const JsonMap& tables, const std::string& table) {
  if (const JsonList* const rows = FindRows(tables, table)) return *rows;
  Log::error("The table {} is missing in its file", table);
  static const JsonList none;
  return none;
}

void AConf::ReadRows(const ValueType& listType, void* list, const JsonList& rows) {
  auto* const reflector = VqJson::JsonDataReflector::Instance();
  const JsonMap* row = nullptr;
  const VqJson::JsonDataReflector::ExceptionListener listener(
      Owner::always(), [&row](const std::string& message, const std::string&) {
        // Each cell is told twice, and servers write "" for nothing.
        if (!message.starts_with("Can not convert") && !message.ends_with("="))
          Complain(row, message);
      });
  reflector->AddExceptionListener(listener);
  listType.clear(list);
  listType.resize(list, static_cast<int>(rows.size()));
  int count = 0;
  for (const JsonValue& cells : rows) {
    row = cells.map();
    try {
      if (!row) throw std::runtime_error("it is no row");
      const Value record = reflector->getObjectFromJsonData(*listType.element->described(), cells);
      if (!record.isNone()) record.to(*listType.element, listType.at(list, count++));
    } catch (const std::exception& error) {
      Complain(row, fmt::format("it is left out: {}", error.what()));
    }
  }
  listType.resize(list, count);
  reflector->RemoveExceptionListener(listener);
}

bool AConf::ReadKey(const EnumType& members, const JsonMap& row, const std::string& column,
                    int& number) {
  const std::string word = row.get(column).text();
  if (members.parse(word, number)) return true;
  Complain(&row, fmt::format("it is left out: {} is \"{}\"", column, word));
  return false;
}

}  // namespace Conf
