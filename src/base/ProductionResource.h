/*
 * Declares a single skill type derived from QELSkill.
 */
#pragma once

#include "battle/magic/QELSkill.h"

struct ProductionResource : QELSkill {
  DESCRIBED(ProductionResource)
};
