// Rows of a game-data table, and what is worked out from their columns. Buildings, units and
// screens keep a row while its table is loaded anew, so rows are shared.
#pragma once

#include "core/json/RuntimeJSON.h"

namespace Conf {

template <class T>
using Rows = std::vector<std::shared_ptr<T>>;

// The first row whose field has this value; none when there is no such row.
template <class T, class Owner, class F, class V>
std::shared_ptr<T> FirstRow(const Rows<T>& rows, F Owner::*field, const V& value) {
  for (const std::shared_ptr<T>& row : rows) {
    if (row && (*row).*field == value) return row;
  }
  return nullptr;
}

// The first row of a level. Levels mostly count up by one, so its own place is looked at first.
template <class T, class Owner>
std::shared_ptr<T> LevelRow(const Rows<T>& rows, int Owner::*field, int level) {
  const std::size_t place = rows.empty() ? 0 : level - (*rows.front()).*field;
  const bool isThere = place < rows.size() && (*rows[place]).*field == level &&
                       (place == 0 || (*rows[place - 1]).*field == level - 1);
  return isThere ? rows[place] : FirstRow(rows, field, level);
}

// The same, or else the first row: levels that a table lacks read like its first one.
template <class T, class Owner>
std::shared_ptr<T> RowOrFirst(const Rows<T>& rows, int Owner::*field, int level) {
  const std::shared_ptr<T> row = LevelRow(rows, field, level);
  return row || rows.empty() ? row : rows.front();
}

// The same, or else the last row.
template <class T, class Owner>
std::shared_ptr<T> RowOrLast(const Rows<T>& rows, int Owner::*field, int level) {
  const std::shared_ptr<T> row = LevelRow(rows, field, level);
  return row || rows.empty() ? row : rows.back();
}

template <class T>
void SortByLevel(Rows<T>& rows) {
  std::ranges::stable_sort(rows, {}, [](const std::shared_ptr<T>& row) { return row->level; });
}

// The words of a list in one cell, "a|b".
std::vector<std::string> wordsOf(const std::string& cell);

// The elements of a list that a cell holds as JSON. Anything else gives no elements.
template <class T>
std::vector<T> elementsOf(const std::string& cell) {
  const Value list = VqJson::RuntimeJSON::jsonDecode(cell);
  return list.list() ? list.as<std::vector<T>>() : std::vector<T>();
}

// The value that stands where the key does in a list of the same order, or else the other one.
template <class K, class V>
V valueAt(const std::vector<K>& keys, const K& key, const std::vector<V>& values, V otherwise) {
  const std::size_t place = std::ranges::find(keys, key) - keys.begin();
  return place < std::min(keys.size(), values.size()) ? values[place] : otherwise;
}

// What a text column stands for, such as a list of ids: read at the first question and kept.
template <class T>
class Parsed {
 public:
  template <class Parse>
  const T& get(const Parse& parse) const {
    if (!value_) value_ = parse();
    return *value_;
  }

 private:
  mutable std::optional<T> value_;
};

}  // namespace Conf
