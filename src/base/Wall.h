/*
 * Declares Wall, the WallDirect enum and the configuration record used through an alias in Wall.
 */
#pragma once

#include "game/QELBuilding.h"

/* The alias inside Wall needs this name before the struct is defined below the class. */
struct Wall_TrojansCnf;

enum class WallDirect : int {};

class Wall : public QELBuilding {
 public:
  using TrojansCnf = Wall_TrojansCnf;
  DESCRIBED(Wall)
};

struct Wall_TrojansCnf {
  DESCRIBED(Wall_TrojansCnf)
};
