#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

enum class FormulaSk : int { None = 0, Time = 1, Res = 2, Iron = 3 };

struct FormulaBaseConf {
  virtual ~FormulaBaseConf() = default;
  DESCRIBED(FormulaBaseConf)
};

struct FormulaConfManager : Conf::BaseConf<FormulaConfManager> {
  DESCRIBED(FormulaConfManager)
};

struct IronConf {
  DESCRIBED(IronConf)
};

struct IronToDiamondConf {
  DESCRIBED(IronToDiamondConf)
};

struct SlopeConf : FormulaBaseConf {
  DESCRIBED(SlopeConf)
};

struct PowerConf : SlopeConf {
  DESCRIBED(PowerConf)
};

struct TownCenterResConf {
  DESCRIBED(TownCenterResConf)
};

}  // namespace Conf
