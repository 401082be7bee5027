/*
 * Declares two hero skills, each calling one group of troops.
 */
#pragma once

#include "battle/magic/QELSkill.h"

class Summon_01 : public QELSkill {
 public:
  enum class SummonSk : int {};
  DESCRIBED(Summon_01)
};

class SupportCall : public QELSkill {
 public:
  DESCRIBED(SupportCall)
};
