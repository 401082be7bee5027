#include "alliance/EWarStatistics.h"

namespace EWar {

DESCRIBE_ENUM(EWarStatistics_TabPage) { MEMBERS(); }

DESCRIBE(EWarStatistics, Component) {}

DESCRIBE_ENUM(EWarStatistics::TabRecord) { MEMBERS(); }

}  // namespace EWar
