/*
 * Declares five sibling buttons. BOWallRunes sits in QuvUI, so code outside that namespace has to
 * qualify its name, unlike the other four.
 */
#pragma once

#include "base_ui/BuildingOperate.h"

class BOBlessing : public BuildingOperate {
 public:
  DESCRIBED(BOBlessing)
};

class BOBuyHero : public BuildingOperate {
 public:
  DESCRIBED(BOBuyHero)
};

class BOViewSmithy : public BuildingOperate {
 public:
  DESCRIBED(BOViewSmithy)
};

class BOVipShop : public BuildingOperate {
 public:
  DESCRIBED(BOVipShop)
};

namespace QuvUI {

class BOWallRunes : public BuildingOperate {
 public:
  DESCRIBED(BOWallRunes)
};

}  // namespace QuvUI
