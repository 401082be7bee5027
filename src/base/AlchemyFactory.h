/*
 * Declares AlchemyFactory as a QELBuilding and marks it as a described type.
 */
#pragma once

#include "game/QELBuilding.h"

class AlchemyFactory : public QELBuilding {
 public:
  DESCRIBED(AlchemyFactory)
};
