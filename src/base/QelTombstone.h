/*
 * Declares a single building class derived from QELBuilding.
 */
#pragma once

#include "game/QELBuilding.h"

namespace QuvUI {

class QelTombstone : public QELBuilding {
 public:
  DESCRIBED(QelTombstone)
};

}  // namespace QuvUI
