/*
 * Declares six sibling buttons, all direct children of BuildingOperate. None builds on another, so
 * a change to one class leaves the other five alone.
 */
#pragma once

#include "base_ui/BuildingOperate.h"

class BOCancel : public BuildingOperate {
 public:
  DESCRIBED(BOCancel)
};

class BOFinishNow : public BuildingOperate {
 public:
  DESCRIBED(BOFinishNow)
};

class BOInfo : public BuildingOperate {
 public:
  DESCRIBED(BOInfo)
};

class BORemove : public BuildingOperate {
 public:
  DESCRIBED(BORemove)
};

class BOSell : public BuildingOperate {
 public:
  DESCRIBED(BOSell)
};

class BOUpgrade : public BuildingOperate {
 public:
  DESCRIBED(BOUpgrade)
};
