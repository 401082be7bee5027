/*
 * Declares a single building class derived from QELBuilding.
 */
#pragma once

#include "game/QELBuilding.h"

namespace MimicWar {

class QelArchSculpture : public QELBuilding {
 public:
  DESCRIBED(QelArchSculpture)
};

}  // namespace MimicWar
