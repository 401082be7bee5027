/*
 * Declares Vault as a public subclass of QELBuilding.
 */
#pragma once

#include "game/QELBuilding.h"

class Vault : public QELBuilding {
 public:
  DESCRIBED(Vault)
};
