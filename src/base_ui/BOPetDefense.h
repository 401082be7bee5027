/*
 * Declares two kinds of BuildingOperate, one global and the other inside QuvUI.
 */
#pragma once

#include "base_ui/BuildingOperate.h"

class BOFillProductive : public BuildingOperate {
 public:
  DESCRIBED(BOFillProductive)
};

namespace QuvUI {

class BOPetDefense : public BuildingOperate {
 public:
  DESCRIBED(BOPetDefense)
};

}  // namespace QuvUI
