// What diamonds are worth: the rows that price a remaining time or a missing resource. The prices
// are worked out in game/rules/Prices.h and QELUtility_Formulas.cpp.
#pragma once

#include "config/core/Rows.h"

namespace Conf {

enum class FormulaSk : int { None = 0, Time = 1, Res = 2, Iron = 3 };

struct FormulaBaseConf {
  int enable = 0;
  FormulaSk category = FormulaSk::None;
  DESCRIBED(FormulaBaseConf)
};

// A slab of time: everything above `mass` seconds costs `factor` units for each `amount` of them.
struct SlopeConf : FormulaBaseConf {
  float mass = 0;
  float amount = 0;
  float factor = 0;
  float main_coefficient = 1;  // diamonds for a unit
  DESCRIBED(SlopeConf)
};

// The curve for gold and food. Amounts below `mass` are priced on a line.
struct PowerConf : SlopeConf {
  float factor1 = 0, div1 = 1;
  float amount2 = 0;
  float factor2 = 0, div2 = 1;
  float rmMass = 0;
  DESCRIBED(PowerConf)
};

struct IronToDiamondConf {
  int baseIron = 0, baseDiamond = 0;
  float main_coefficient = 1;
  DESCRIBED(IronToDiamondConf)
};

struct IronConf {
  int maxDiamondValueT = 0;  // iron for a diamond above the last point
  Rows<IronToDiamondConf> ironToDiamondDefs;
  DESCRIBED(IronConf)
};

struct TownCenterResConf {
  int town_level = 0;
  float coefficient = 0;
  DESCRIBED(TownCenterResConf)
};

}  // namespace Conf
