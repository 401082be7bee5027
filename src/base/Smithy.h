/*
 * Declares Smithy as a public subclass of QELBuilding.
 */
#pragma once

#include "game/QELBuilding.h"

class Smithy : public QELBuilding {
 public:
  DESCRIBED(Smithy)
};
