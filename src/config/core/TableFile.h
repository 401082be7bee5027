// The tables of one file, row by row and cell by cell. A login reads tens of thousands of cells, so
// they are no values of their own: each is a piece of the file's text and valid as long as the
// file.
#pragma once

#include <deque>

#include "core/json/JsonValue.h"

namespace Conf {

struct RecordColumns;
struct Table;
struct TableFile;

struct Cell {
  enum Kind { None, Truth, Number, Text, Json };  // Json is a map or list

  int column = 0;
  Kind kind = None;
  double number = 0;      // a truth value is 0 or 1
  std::string_view text;  // of a text, map or list

  bool operator==(const Cell&) const = default;
  JsonValue value() const;
  std::string word() const;  // the value as the game prints it
};

struct TableRow {
  const Table* table = nullptr;
  int number = 0;     // the first one is 1
  bool isRow = true;  // false where the file holds something else
  int first = 0, count = 0;

  const Cell* begin() const;
  const Cell* end() const { return begin() + count; }
  const Cell* find(std::string_view column) const;  // none when the row lacks it
  JsonValue value(std::string_view column) const;   // the same
  std::string word(std::string_view column) const;  // empty when the row lacks it
  JsonMap map() const;
};
using TableRows = std::vector<TableRow>;

struct Table {
  const TableFile* file = nullptr;
  std::string name;
  std::vector<std::string_view> columns;
  TableRows rows;
  // How the columns fill records, for each class: worked out by the merge at the first row.
  mutable std::vector<std::shared_ptr<RecordColumns>> records;
};

struct TableFile {
  // A map of tables, each a list of rows; or the rows of one table, which then gets that name.
  // Throws when the text holds anything else.
  explicit TableFile(std::string json);
  TableFile(std::string json, const std::string& name);
  TableFile(const TableFile&) = delete;
  ~TableFile();

  std::string text;
  std::vector<Cell> cells;  // of all rows, one after the other
  std::deque<Table> tables;
};

}  // namespace Conf
