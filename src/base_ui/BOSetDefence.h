/*
 * Declares BOCall, BOCancelDefence and BOSetDefence as independent kinds of BuildingOperate, each
 * described separately.
 */
#pragma once

#include "base_ui/BuildingOperate.h"

class BOCall : public BuildingOperate {
 public:
  DESCRIBED(BOCall)
};

class BOCancelDefence : public BuildingOperate {
 public:
  DESCRIBED(BOCancelDefence)
};

class BOSetDefence : public BuildingOperate {
 public:
  DESCRIBED(BOSetDefence)
};
