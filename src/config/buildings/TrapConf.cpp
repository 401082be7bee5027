/*
 * Registers the fields of the trap records by name, so that a table's columns can be matched to
 * them.
 */
#include "config/buildings/TrapConf.h"

namespace Conf {

DESCRIBE(TrapConf, DefenceConf) { FIELDS(immunityID); }

DESCRIBE(TrapTimeConf, TrapConf) { FIELDS(LastTimeDay, LastTimeHour, LastTimeMinute); }

DESCRIBE(PowerSpringConf, TrapConf) { FIELDS(maxUnitSpace, maxPowerSpace); }

DESCRIBE(PowerSpringTimeConf, TrapTimeConf) { FIELDS(maxUnitSpace, maxPowerSpace); }

}  // namespace Conf
