// Finds the rows of a manager's lists by a column, in constant time. The place of each row is
// worked out at the first question after a list has been filled.
//
//   Find<&AvatarConf::id>(cnf_client_avatars, AID_Archer)   // in a manager
#pragma once

#include "config/core/Rows.h"

namespace Conf {

class RowIndex {
 public:
  // The first row whose column has this value; none when there is no such row.
  template <auto Column, class T, class V>
  std::shared_ptr<T> find(const Rows<T>& rows, const V& value) {
    const std::vector<int>& seats = seatsOf<Column>(rows);
    if (seats.empty()) return nullptr;
    std::size_t seat = hash(value) & (seats.size() - 1);
    for (; seats[seat] >= 0; seat = (seat + 1) & (seats.size() - 1)) {
      const std::shared_ptr<T>& row = rows[seats[seat]];
      if ((*row).*Column == value) return row;
    }
    return nullptr;
  }
  template <auto Column, class T, class V>
  std::shared_ptr<T> find(const Rows<T>&& passing, const V& value) = delete;
  void clear() { lists_.clear(); }

 private:
  struct List {
    const void* rows = nullptr;
    const void* column = nullptr;
    const void* first = nullptr;  // what the list held when its rows were seated
    std::size_t count = 0;
    std::vector<int> seats;  // places of rows by hash; -1 is free, and half of them are
  };
  template <auto Column>
  static constexpr char columnId = 0;

  template <class V>
  static std::size_t hash(const V& value) {
    if constexpr (std::is_convertible_v<V, std::string_view>) {
      return std::hash<std::string_view>()(value);
    } else {
      return static_cast<unsigned>(value) * 0x9E3779B97F4A7C15u >> 32;
    }
  }

  template <auto Column, class T>
  const std::vector<int>& seatsOf(const Rows<T>& rows) {
    const auto known = std::ranges::find_if(lists_, [&](const List& list) {
      return list.rows == &rows && list.column == &columnId<Column>;
    });
    List& list = known == lists_.end() ? lists_.emplace_back() : *known;
    if (list.rows && list.first == rows.data() && list.count == rows.size()) return list.seats;
    list = {&rows, &columnId<Column>, rows.data(), rows.size(), {}};
    if (rows.empty()) return list.seats;
    list.seats.assign(std::bit_ceil(rows.size() * 2), -1);
    for (std::size_t place = 0; place < rows.size(); ++place) {
      if (!rows[place]) continue;
      std::size_t seat = hash((*rows[place]).*Column) & (list.seats.size() - 1);
      while (list.seats[seat] >= 0) seat = (seat + 1) & (list.seats.size() - 1);
      list.seats[seat] = static_cast<int>(place);
    }
    return list.seats;
  }

  std::vector<List> lists_;
};

}  // namespace Conf
