// Traps. Those of the "Time" kind vanish after their lifetime; springs throw units away.
#pragma once

#include "config/buildings/DefenceConf.h"

namespace Conf {

struct TrapConf : DefenceConf {
  std::string immunityID;  // ids that do not set it off

  const std::vector<QELObjectID>& CnfImmunityIDs() const {
    return mImmunityIDs.get([this] { return SplitIds(immunityID); });
  }

 private:
  Parsed<std::vector<QELObjectID>> mImmunityIDs;
  DESCRIBED(TrapConf)
};

struct TrapTimeConf : TrapConf {
  int LastTimeDay = 0, LastTimeHour = 0, LastTimeMinute = 0;
  DESCRIBED(TrapTimeConf)
};

struct PowerSpringConf : TrapConf {
  int maxUnitSpace = 0, maxPowerSpace = 0;  // of what it can throw: one unit, all together
  DESCRIBED(PowerSpringConf)
};

struct PowerSpringTimeConf : TrapTimeConf {
  int maxUnitSpace = 0, maxPowerSpace = 0;
  DESCRIBED(PowerSpringTimeConf)
};

}  // namespace Conf
