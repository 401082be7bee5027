#pragma once

#include "game/QELBuilding.h"

namespace QuvUI {

class SmithTemple : public QELBuilding {
 public:
  DESCRIBED(SmithTemple)
};

}  // namespace QuvUI
