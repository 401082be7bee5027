// Tables in a column: values for ranges of object ids.
#pragma once

#include "core/patterns/Singleton.h"

enum QELObjectID : int;

namespace Conf {

// Both ends belong to the range and compare by the number of the id, so reordering the enum
// changes what a range covers.
struct RangeIdConf {
  QELObjectID start = QELObjectID(-1), end = QELObjectID(-1);
  int val = 0;

  bool HasId(QELObjectID id) const { return start <= id && id <= end; }
  // Reads the value as a percentage: 150 gives 1.5.
  float FltVal() const { return float(val) / 100; }
  DESCRIBED(RangeIdConf)
};

struct RangeDataConf {
  // The order matters, as GetConf returns the first range that holds the id.
  std::vector<std::shared_ptr<RangeIdConf>> rangeIds;

  std::shared_ptr<RangeIdConf> GetConf(QELObjectID id) const;
  bool HasId(QELObjectID id) const { return GetConf(id) != nullptr; }
  bool IsOppoRate(QELObjectID id, int roll) const;  // the target resists
  DESCRIBED(RangeDataConf)
};

struct RangeDataManager : Gof::Singleton<RangeDataManager> {
  // Builds a new table at each call; a text without usable pieces gives an empty table, not null.
  std::shared_ptr<RangeDataConf> New(const std::string& text);
  DESCRIBED(RangeDataManager)
};

}  // namespace Conf
