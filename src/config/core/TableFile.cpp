/*
 * Reads the JSON text of tables in one pass into a flat array of cells. A row holds the index of
 * its first cell and a count, and a cell holds the number of its column, so a name is kept once
 * for each table. Texts, names and nested JSON are views into the file's own text, which must
 * therefore outlive them and stay in place. Nested JSON is decoded when Cell::value asks for it. A
 * destroyed file leaves its cells in spareCells for the next reader.
 */
#include "config/core/TableFile.h"

#include "core/json/JsonScanner.h"
#include "core/json/RuntimeJSON.h"

namespace Conf {

namespace {

// The cells of the last file: fresh memory would take longer than reading them.
std::vector<Cell> spareCells;

class TableReader : VqJson::JsonScanner {
 public:
  explicit TableReader(TableFile& file) : JsonScanner(file.text), file_(file) {
    file_.cells.swap(spareCells);
    // The spare cells still hold views into the last file; clearing drops them and keeps the
    // memory.
    file_.cells.clear();
  }

  void tables() {
    if (token() != MapStart) throw std::runtime_error("the file holds no tables");
    for (++at_; next() != MapEnd;) {
      const std::string name(text());
      if (consume() != Colon) fail();
      token() == ListStart ? table(name) : pass();
    }
  }
  void table(const std::string& name) {
    if (token() != ListStart) throw std::runtime_error("the file holds no list of rows");
    Table& table = file_.tables.emplace_back();
    table.file = &file_;
    table.name = name;
    // Starts with one entry and grows with each new column, so it has one entry more than the
    // table has columns.
    following_ = {0};
    for (++at_; next() != ListEnd;) row(table);
    ++at_;
  }

 private:
  void row(Table& table) {
    // Entries that are no objects are numbered as well, so row 3 is the third entry of the list.
    TableRow row{&table, static_cast<int>(table.rows.size()) + 1, token() == MapStart,
                 static_cast<int>(file_.cells.size())};
    if (row.isRow) {
      int column = -1;
      for (++at_; next() != MapEnd;) {
        column = this->column(table, column);
        if (*at_ == ':') {
          ++at_;
        } else if (consume() != Colon) {
          fail();
        }
        // The reference stays valid because read adds no cells.
        Cell& cell = file_.cells.emplace_back();
        cell.column = column;
        read(cell);
      }
      ++at_;
    } else {
      pass();
    }
    row.count = static_cast<int>(file_.cells.size()) - row.first;
    table.rows.push_back(row);
  }
  int column(Table& table, int before) {
    // The guess is the column that followed the same one last time. With rows of id and lv, the
    // first row stores 0 at [0] and 1 at [1]; in the second row both names are met as guessed and
    // need no search.
    int& expected = following_[before + 1];
    std::vector<std::string_view>& columns = table.columns;
    if (expected < static_cast<int>(columns.size()) && isNext(columns[expected])) {
      at_ += columns[expected].size() + 2;
      return expected;
    }
    const std::string_view name = text();
    const int found = static_cast<int>(std::ranges::find(columns, name) - columns.begin());
    // Stored before following_ grows, since growing may leave this reference dangling.
    expected = found;
    if (found == static_cast<int>(columns.size())) {
      columns.push_back(name);
      following_.push_back(0);
    }
    return found;
  }

  // Fills a fresh cell in place: copies would cost more than the reading.
  void read(Cell& cell) {
    const Token first = token();
    if (first == Quote) {
      cell.kind = Cell::Text;
      cell.text = text();
    } else if (first == Number) {
      cell.kind = Cell::Number;
      cell.number = number();
    } else if (first == MapStart || first == ListStart) {
      const char* const start = at_;
      skip();
      cell.kind = Cell::Json;
      cell.text = {start, at_};
    } else if (first == True || first == False) {
      cell.kind = Cell::Truth;
      cell.number = first == True;
      consume();
    } else if (consume() != Null) {
      fail();
    }
  }
  void pass() {
    Cell ignored;
    read(ignored);
  }
  // What stands for other characters is replaced in place: it is longer than they are.
  std::string_view text() {
    if (token() != Quote) fail();
    const char* const start = at_ + 1;
    const char* end = plainEnd(start);
    if (*end == '"') {
      at_ = end + 1;
    } else {
      std::string text;
      if (!string(text)) fail();
      // The scanner's pointer is const, so the same place is reached through its offset in the
      // text. The four characters a\nb become three.
      end = std::ranges::copy(text, file_.text.data() + (start - file_.text.data())).out;
    }
    return {start, end};
  }
  [[noreturn]] void fail() const {
    throw std::runtime_error(fmt::format("its text breaks off before \"{}\"",
                                         std::string_view(at_, end_).substr(0, 40)));
  }

  TableFile& file_;
  std::vector<int>
      following_;  // what mostly stands behind nothing, the first column, the second...
};

}  // namespace

JsonValue Cell::value() const {
  switch (kind) {
    case Truth:
      return number != 0;
    case Number:
      return number;
    case Text:
      return text;
    case Json:
      // Decoded anew at each call, so a caller that needs it often should keep the result.
      return VqJson::RuntimeJSON::jsonDecode(std::string(text));
    default:
      return {};
  }
}
std::string Cell::word() const { return kind == Text ? std::string(text) : value().text(); }

const Cell* TableRow::begin() const { return table->file->cells.data() + first; }
const Cell* TableRow::find(std::string_view column) const {
  // For a column that a row repeats this gives the first cell, while map keeps the last.
  for (const Cell& cell : *this) {
    if (table->columns[cell.column] == column) return &cell;
  }
  return nullptr;
}
JsonValue TableRow::value(std::string_view column) const {
  const Cell* const cell = find(column);
  return cell ? cell->value() : JsonValue();
}
std::string TableRow::word(std::string_view column) const {
  const Cell* const cell = find(column);
  return cell ? cell->word() : "";
}
JsonMap TableRow::map() const {
  JsonMap map;
  for (const Cell& cell : *this) map[std::string(table->columns[cell.column])] = cell.value();
  return map;
}

TableFile::TableFile(std::string json) : text(std::move(json)) { TableReader(*this).tables(); }
TableFile::TableFile(std::string json, const std::string& name) : text(std::move(json)) {
  TableReader(*this).table(name);
}

TableFile::~TableFile() { cells.swap(spareCells); }

}  // namespace Conf
