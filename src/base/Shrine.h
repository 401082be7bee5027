/*
 * Declares Shrine as a public subclass of QELBuilding.
 */
#pragma once

#include "game/QELBuilding.h"

class Shrine : public QELBuilding {
 public:
  DESCRIBED(Shrine)
};
