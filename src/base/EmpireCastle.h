/*
 * Declares a single building class derived directly from QELBuilding.
 */
#pragma once

#include "game/QELBuilding.h"

class EmpireCastle : public QELBuilding {
 public:
  DESCRIBED(EmpireCastle)
};
