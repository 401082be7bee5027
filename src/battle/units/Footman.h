// Troops that differ from others only in how they attack.
#pragma once

#include "battle/units/Army.h"

// Declares troops as thin subclasses of Army, each of which overrides Init to choose how it
// attacks and adds no state of its own.
struct ObjectData;

class Archer : public Army {
 public:
  using Army::Init;
  // An override hides the base overloads of the same name; the using-declaration above keeps
  // Army's other Init versions callable on this type.
  void Init(const std::shared_ptr<ObjectData>& data) override;
  DESCRIBED(Archer)
};

// Walks through walls whatever its configuration says.
class Centaur : public Army {
 public:
  using Army::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  DESCRIBED(Centaur)
};

class Footman : public Army {
 public:
  using Army::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  DESCRIBED(Footman)
};

class Imperial : public Army {
 public:
  using Army::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  DESCRIBED(Imperial)
};

class Knight : public Army {
 public:
  using Army::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  DESCRIBED(Knight)
};

class Thief : public Army {
 public:
  using Army::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  DESCRIBED(Thief)
};

// The class itself carries meaning: the damage rule in AttackComponent.cpp recognises a Titan by
// its type and halves a Flamen's hit on it, so it must stay distinct.
class Titan : public Army {
 public:
  using Army::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  DESCRIBED(Titan)
};

namespace Pvp {

class HellKnight : public Army {
 public:
  using Army::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  DESCRIBED(HellKnight)
};

}  // namespace Pvp
