// The building in which equipment is smithed.
#pragma once

#include "game/buildings/QELBuilding.h"

namespace QuvUI {

class SmithTemple : public QELBuilding {
 public:
  OperateList OperateCodes() override;
  DESCRIBED(SmithTemple)
};

}  // namespace QuvUI
