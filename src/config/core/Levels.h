// The rows that one kind of object has for its levels, in their order. Its class says at which
// level they begin, so that nobody else counts.
#pragma once

#include "config/core/Rows.h"

namespace Conf {

template <class Row, int first>
struct Levels : Rows<Row> {
  // The row of that level; beyond the table, the nearest one. Throws when there are no rows.
  const std::shared_ptr<Row>& level(int level) const {
    if (this->empty())
      throw std::runtime_error("the tables hold no " + typeOf<Row>().name + " for it");
    return (*this)[num::clamp(level, first, highest()) - first];
  }
  // The same; none when there are no rows.
  std::shared_ptr<Row> find(int at) const { return this->empty() ? nullptr : level(at); }
  int highest() const { return static_cast<int>(this->size()) - 1 + first; }
};

// Of buildings, whose first row is the one that does not stand yet, and of skills.
template <class Row>
using LevelsFrom0 = Levels<Row, 0>;
// Of troops, heroes and spells.
template <class Row>
using LevelsFrom1 = Levels<Row, 1>;

}  // namespace Conf

template <class Row, int first>
struct detail::Describe<Conf::Levels<Row, first>> : Describe<Conf::Rows<Row>> {};
