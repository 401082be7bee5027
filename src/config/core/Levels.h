// The rows that one kind of object has for its levels, in their order.
#pragma once

#include "config/core/Rows.h"

namespace Conf {

// The row at that place; beyond the table, the nearest one.
template <class Row>
const Row& nearestRow(const Rows<Row>& rows, int place) {
  if (rows.empty())
    throw std::runtime_error("the tables hold no " + typeOf<Row>().name + " for it");
  return *rows[num::clamp(place, 0, static_cast<int>(rows.size()) - 1)];
}

}  // namespace Conf
