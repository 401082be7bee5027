/*
 * Defines tables that map object ids to values through ranges. A RangeDataConf holds RangeIdConf
 * entries, and the manager's New makes a table from a text.
 */
#include "pets/RangeDataManager.h"

namespace Conf {

DESCRIBE(RangeIdConf) { FIELDS(start, end, val); }

DESCRIBE(RangeDataConf) { FIELDS(rangeIds); }

std::shared_ptr<RangeIdConf> RangeDataConf::GetConf(QELObjectID /*id*/) const { NOT_BUILT(); }

// The roll is passed in, so drawing the number is left to the caller.
bool RangeDataConf::IsOppoRate(QELObjectID /*id*/, int /*roll*/) const { NOT_BUILT(); }

DESCRIBE(RangeDataManager) {}

std::shared_ptr<RangeDataConf> RangeDataManager::New(const std::string& /*text*/) { NOT_BUILT(); }

}  // namespace Conf
