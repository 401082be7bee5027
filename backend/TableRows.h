// The sample tables are written by hand, in a short form. A file is a list of rows, or an object:
//   "rows"    the rows
//   "growth"  {column: factor} for rows that say "levels"
//   "same"    {column: other} for columns that repeat another one
//   "all"     {column: value} for rows that do not say otherwise
//   "built"   columns that are 0 at level 0, while a building is under construction
//   "texts"   columns with lists, which the game wants as JSON in a text
// A row with "levels": [first, last] stands for a row of each level. Its numbers are those of level
// 1 and grow by their factor from level to level, rounded. A list holds the values from the first
// level on, and its last one stays.
#pragma once

#include "backend/Server.h"

json tableRows(const json& table);
// Says in the log what lists have beyond their "levels": that is left out.
void tellWhatIsLeftOut(const std::string& file, const json& content);
// A row, or settings of the game, as a record of the game: numbers go to the fields of their names.
template <class Record>
Record recordFrom(const json& row) {
  if (!row.is_object()) throw std::runtime_error("there is no " + typeOf<Record>().name);
  Record record;
  for (const Field& field : typeOf<Record>().fields) {
    const auto number = row.find(field.name);
    if (number != row.end() && number->is_number())
      field.set(&record, number->template get<double>());
  }
  return record;
}
// Of soldiers; throws when there are none of that level.
json troopRow(const Server& server, int kind, int level);
// A constant of the game, from cnf_gameplay; empty when it has none of that name.
std::string constantOf(const Server& server, std::string_view key);
