/*
 * Declares TownCenter and the gift record that belongs to it.
 */
#pragma once

#include "game/QELBuilding.h"

/* Declared ahead so that the alias inside TownCenter can name it before its definition, which
   follows the class. */
struct TownCenter_TownGiftConf;

class TownCenter : public QELBuilding {
 public:
  using TownGiftConf = TownCenter_TownGiftConf;
  DESCRIBED(TownCenter)
};

struct TownCenter_TownGiftConf {
  DESCRIBED(TownCenter_TownGiftConf)
};
