#include "devtools/csv/CSVReader.h"

#include "config/core/CrucialAttribute.h"
#include "core/logs/ZVGdb.h"

using ZVTools::ZVGdb;

namespace CSV {

DESCRIBE(CSVReader) {}

CSVReader& CSVReader::Instance() {
  static Static<CSVReader> reader;
  return *reader;
}

// Lines and cells

namespace {

constexpr std::size_t never = std::string_view::npos;

// Where the cell that opens with this quote closes. A pair of quotes stands for one of the text,
// unless nothing else can close the cell; a quote with no text behind it opens none.
std::size_t closingQuote(std::string_view line, std::size_t open) {
  std::size_t close = never;
  for (std::size_t i = open + 1; i < line.size(); ++i) {
    if (line[i] != '"') continue;
    // Set before the check for a pair, so the last pair's first quote still counts when no single
    // quote follows. In "a""b",c the pair at 2 is passed over and the quote at 5 closes the cell.
    close = i;
    if (line.substr(i + 1, 1) != "\"") break;
    ++i;
  }
  return close == open + 1 ? never : close;
}

}  // namespace

std::vector<std::string> CSVReader::SplitCsvLine(std::string_view line) const {
  std::vector<std::string> cells;
  // A comma at the very end opens no further cell: "a," gives one cell, while "a,,b" gives three
  // with an empty one in the middle.
  for (std::size_t at = 0; at < line.size();) {
    const std::size_t close = line[at] == '"' ? closingQuote(line, at) : never;
    std::size_t end = close;
    if (close == never) {
      end = std::min(line.find_first_of(",\r", at), line.size());
      cells.emplace_back(line.substr(at, end - at));
    } else {
      cells.emplace_back(line.substr(at + 1, close - at - 1));
      ++end;
    }
    const bool comma = end < line.size() && line[end] == ',';
    // Stepping over the stop character when the cell is empty also keeps the loop moving. In "a\r"
    // the first round stops on the "\r" and the second adds an empty cell and passes it, so such a
    // line ends with one extra empty cell.
    at = comma || end == at ? end + 1 : end;  // an empty cell swallows the line's "\r"
  }
  return cells;
}

Grid CSVReader::ReadCsvData(const std::string& csvText) const {
  std::vector<std::vector<std::string>> lines;
  std::size_t columns = 0;
  for (const std::string& line : text::split(csvText, '\n')) {
    lines.push_back(SplitCsvLine(line));
    columns = std::max(columns, lines.back().size());
  }
  // One spare column and one spare line stay none, so grid[0] and its first cell exist even for
  // text without cells. Loops over lines therefore run while line + 1 is below the size.
  Grid grid(columns + 1, std::vector<std::optional<std::string>>(lines.size() + 1));
  for (std::size_t line = 0; line < lines.size(); ++line) {
    // Doubled quotes shrink only here, after the cells are cut, because closingQuote needs to see
    // the pairs. Unquoted cells are treated the same way.
    for (std::size_t column = 0; column < lines[line].size(); ++column)
      grid[column][line] = text::replace(lines[line][column], "\"\"", "\"");
  }
  return grid;
}

void CSVReader::DebugOutputGrid(const Grid& grid) const {
  std::string text;
  // Leaves out the spare line and column. A cell that is none prints like an empty one.
  for (std::size_t line = 0; line + 1 < grid[0].size(); ++line) {
    for (std::size_t column = 0; column + 1 < grid.size(); ++column)
      text += grid[column][line].value_or("") + "|";
    text += "\n";
  }
  ZVGdb::L(text);
}

// Rows

std::vector<RowMap> CSVReader::ReadCsvDiagram(const std::string& csvText) const {
  const Grid grid = ReadCsvData(csvText);
  std::vector<RowMap> rows;
  for (std::size_t line = 1; line + 1 < grid[0].size(); ++line) {
    RowMap row;
    // This includes the spare column, whose cells are none and are skipped at once.
    for (const auto& column : grid) {
      if (column[line].value_or("").empty()) continue;
      if (!column[0] || !row.add(*column[0], *column[line]))
        throw std::invalid_argument(fmt::format(
            "line {} of the CSV text: no title of its own for {}", line + 1, *column[line]));
    }
    // Blank lines end up here as empty maps and are dropped.
    if (!row.empty()) rows.push_back(std::move(row));
  }
  return rows;
}

ValueList CSVReader::ReadCsvToArray(const std::string& csvText) const {
  ValueList rows;
  for (const RowMap& row : ReadCsvDiagram(csvText)) rows.push_back(Value::from(row));
  return rows;
}

std::vector<std::shared_ptr<void>> CSVReader::ReadCsvDiagram(const std::string& csvText,
                                                             const Type& type,
                                                             const CustomFiledName& cParser) const {
  const Grid grid = ReadCsvData(csvText);
  std::vector<std::shared_ptr<void>> records;
  // ReadCellData returns null for a row to be left out. Columns that match no field are ignored
  // here, unlike in the map form, which keeps every titled cell.
  for (int line = 1; line + 1 < static_cast<int>(grid[0].size()); ++line) {
    if (auto record = ReadCellData(grid, line, type, cParser)) records.push_back(std::move(record));
  }
  return records;
}

std::shared_ptr<void> CSVReader::ReadCellData(const Grid& contexts, int cellY, const Type& type,
                                              const CustomFiledName& cParser) const {
  const std::shared_ptr<void> record = type.make();
  if (!record) throw std::invalid_argument(type.name + " cannot be made without arguments");
  for (const Field& field : type.fields) {
    // Without a parser the field's own name is the title. A field without a column keeps the value
    // it got from make, and is passed over before the CrucialAttribute check, so that mark only
    // matters where the column exists.
    const int column = GetFieldIndex(contexts, cParser ? cParser(field) : field.name);
    if (column < 0) continue;
    const std::string text = text::trim(contexts[column][cellY].value_or(""));
    if (!text.empty()) {
      // A none value means the field's kind cannot be read from a cell, and the field stays as it
      // was made.
      if (const Value value = GetCellValue(*field.type, text); !value.isNone())
        field.set(record.get(), value);
    } else if (field.marks.find<CrucialAttribute>()) {
      // An empty or blank cell under a crucial field discards the whole row, including fields
      // already set.
      return nullptr;
    }
  }
  return record;
}

int CSVReader::GetFieldIndex(const Grid& contexts, const std::string& fName) const {
  for (std::size_t column = 0; column < contexts.size(); ++column) {
    // The match is exact and the first column wins. A title that is none equals no name, so the
    // spare column is never returned.
    if (contexts[column][0] == fName) return static_cast<int>(column);
  }
  return -1;
}

// Values

Value CSVReader::GetCellValue(const ValueType& type, const std::string& text) const {
  if (type.kind != Kind::Enum) return GetUnitType(type, text);
  const EnumType* const known = EnumType::find(type.name);
  int number = 0;
  // An enumeration that EnumType does not know can only be given as a number. Either way the
  // result is an int.
  if (known ? known->parse(text, number) : text::parse(text, number)) return number;
  throw std::invalid_argument(fmt::format("{} has no member {}", type.name, text));
}

Value CSVReader::GetUnitType(const ValueType& rcTp, const std::string& tStr) const {
  int whole = 0;
  float number = 0;
  switch (rcTp.kind) {
    case Kind::Text:
      return tStr;
    case Kind::Bool:
      // A bool cell has to hold a whole number: 0 and below are false, 1 and above are true.
      if (text::parse(tStr, whole)) return whole >= 1;
      break;
    case Kind::Int:
      if (text::parse(tStr, whole)) return whole;
      break;
    case Kind::Float:
      if (text::parse(tStr, number)) return number;
      break;
    default:
      return {};
  }
  throw std::invalid_argument("this is no number: " + tStr);
}

bool CSVReader::IsUnitType(const ValueType& tp) const {
  // The same kinds as the cases in GetUnitType; a kind added to one belongs in the other.
  return tp.kind == Kind::Text || tp.kind == Kind::Bool || tp.kind == Kind::Int ||
         tp.kind == Kind::Float;
}

ValueList CSVReader::GetUnitTypeJointArray(const ValueType& type, const std::string& cStr,
                                           const std::string& spStr) const {
  ValueList values;
  if (!IsUnitType(type)) return values;
  for (const std::string& part : text::split(cStr, spStr)) {
    // Empty parts are left out, so "1;;3" split at ";" gives two values and later ones move up.
    // One part that does not parse throws for the whole list.
    if (!part.empty()) values.push_back(GetUnitType(type, part));
  }
  return values;
}

namespace {

// Numbers may widen; everything else keeps its type.
bool takes(const ValueType& target, const ValueType& source) {
  static const std::vector<Kind> widening = {Kind::Byte,  Kind::Int16, Kind::Int,
                                             Kind::Int64, Kind::Float, Kind::Double};
  // A source fits its own kind or one further right in the list: Int goes into Float, but Float
  // does not go into Int. Bool is not listed and needs an equal kind.
  const auto from = std::ranges::find(widening, source.kind);
  if (from != widening.end()) return std::find(from, widening.end(), target.kind) != widening.end();
  const bool refers = target.kind == Kind::Shared || target.kind == Kind::Ref;
  return target.kind == source.kind && target.element == source.element &&
         target.key == source.key && (refers || target.name == source.name);
}

}  // namespace

void CSVReader::CopyProperties(const Value& tgtObj, const Value& srcObj) const {
  const Value::Instance* const target = tgtObj.instance();
  const Value::Instance* const source = srcObj.instance();
  if (!target || !source) return;
  for (const Field& field : target->type->fields) {
    const Field* const same = source->type->field(field.name);
    if (!same || same->marks.find<JointArrayAttribute>()) continue;
    // The set is tried only when the types fit. A failure of either is logged and the remaining
    // fields are still copied.
    if (!takes(*field.type, *same->type) ||
        !field.set(target->pointer, same->get(source->pointer))) {
      ZVGdb::E(fmt::format("Err: Name={},{} does not fit into {}", field.name, source->type->name,
                           target->type->name));
    }
  }
}

}  // namespace CSV
