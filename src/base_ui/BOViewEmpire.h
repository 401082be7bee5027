/*
 * Declares BOUnionHelp and BOViewEmpire as unrelated kinds of BuildingOperate.
 */
#pragma once

#include "base_ui/BuildingOperate.h"

class BOUnionHelp : public BuildingOperate {
 public:
  DESCRIBED(BOUnionHelp)
};

class BOViewEmpire : public BuildingOperate {
 public:
  DESCRIBED(BOViewEmpire)
};
