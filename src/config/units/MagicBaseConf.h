#pragma once

namespace Conf {

struct LightingPos {
  DESCRIBED(LightingPos)
};

struct MagicBaseConf {
  virtual ~MagicBaseConf() = default;
  DESCRIBED(MagicBaseConf)
};

struct MagEarthquakeConf : MagicBaseConf {
  DESCRIBED(MagEarthquakeConf)
};

struct MagicUpgradeConf {
  virtual ~MagicUpgradeConf() = default;
  DESCRIBED(MagicUpgradeConf)
};

struct MagEarthquakeUpgradeConf : MagicUpgradeConf {
  DESCRIBED(MagEarthquakeUpgradeConf)
};

struct MagFrozeConf : MagicBaseConf {
  DESCRIBED(MagFrozeConf)
};

struct MagFrozeUpgradeConf : MagicUpgradeConf {
  DESCRIBED(MagFrozeUpgradeConf)
};

struct MagHealConf : MagicBaseConf {
  DESCRIBED(MagHealConf)
};

struct MagHealUpgradeConf : MagicUpgradeConf {
  DESCRIBED(MagHealUpgradeConf)
};

struct MagJumpConf : MagicBaseConf {
  DESCRIBED(MagJumpConf)
};

struct MagJumpUpgradeConf : MagicUpgradeConf {
  DESCRIBED(MagJumpUpgradeConf)
};

struct MagLightingConf : MagicBaseConf {
  DESCRIBED(MagLightingConf)
};

struct MagLightingUpgradeConf : MagicUpgradeConf {
  DESCRIBED(MagLightingUpgradeConf)
};

struct MagRageConf : MagicBaseConf {
  DESCRIBED(MagRageConf)
};

struct MagRageUpgradeConf : MagicUpgradeConf {
  DESCRIBED(MagRageUpgradeConf)
};

struct OffPosition {
  DESCRIBED(OffPosition)
};

}  // namespace Conf
