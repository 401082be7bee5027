#pragma once

#include "battle/units/Army.h"

class Archer : public Army {
 public:
  DESCRIBED(Archer)
};

class Centaur : public Army {
 public:
  DESCRIBED(Centaur)
};

class Footman : public Army {
 public:
  DESCRIBED(Footman)
};

class Imperial : public Army {
 public:
  DESCRIBED(Imperial)
};

class Knight : public Army {
 public:
  DESCRIBED(Knight)
};

namespace Pvp {

class HellKnight : public Army {
 public:
  DESCRIBED(HellKnight)
};

}  // namespace Pvp

class Thief : public Army {
 public:
  DESCRIBED(Thief)
};

class Titan : public Army {
 public:
  DESCRIBED(Titan)
};
