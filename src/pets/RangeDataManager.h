/*
 * Declares the range entry, the table of entries, and the singleton manager that creates tables.
 */
#pragma once

#include "core/Singleton.h"

namespace Conf {

struct RangeDataConf {
  DESCRIBED(RangeDataConf)
};

struct RangeDataManager : Gof::Singleton<RangeDataManager> {
  DESCRIBED(RangeDataManager)
};

struct RangeIdConf {
  DESCRIBED(RangeIdConf)
};

}  // namespace Conf
