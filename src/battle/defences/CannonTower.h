#pragma once

#include "battle/defences/Defence.h"

class AntiAirTower : public Defence {
 public:
  DESCRIBED(AntiAirTower)
};

class ArcherTower : public Defence {
 public:
  DESCRIBED(ArcherTower)
};

class CannonTower : public Defence {
 public:
  DESCRIBED(CannonTower)
};
