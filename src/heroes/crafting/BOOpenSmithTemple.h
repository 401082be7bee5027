#pragma once

#include "base_ui/BuildingOperate.h"

namespace QuvUI {

class BOOpenSmithTemple : public BuildingOperate {
 public:
  DESCRIBED(BOOpenSmithTemple)
};

}  // namespace QuvUI
