// How one pet dominates another: by its level, and by its profession.
#pragma once

#include "config/units/PetProfessionType.h"

namespace Conf {

struct RepressLevelConf {
  int repress_lv = 0;  // from this difference of levels on
  float atk_val = 0;   // percent of the attack
  DESCRIBED(RepressLevelConf)
};

enum class RepressCategory : int { None = 0, Job = 1, Data = 2 };

struct JobRepressConf {
  RepressCategory category = RepressCategory::None;
  // Of Job rows: who dominates whom.
  PetProfessionType benefit = PetProfessionType::AT_Ground;
  PetProfessionType hurt = PetProfessionType::AT_Ground;
  // Of Data rows: the percent that a degree of domination adds or takes.
  int level = 0;
  int rate = 0;
  float second = 0;
  DESCRIBED(JobRepressConf)
};

}  // namespace Conf
