// Heroes that differ from others only in how they attack, in their skill, and in resting longer at
// home.
#pragma once

#include "battle/units/Hero.h"

class Aurora;
class FlashStorm;
struct ObjectData;

class Athena : public Hero {
 public:
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;

 private:
  Ref<Aurora> mAurora;
  DESCRIBED(Athena)
};

class Cleopatra : public Hero {
 public:
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;

 private:
  Ref<FlashStorm> mAurora;
  DESCRIBED(Cleopatra)
};

class Crassus : public Hero {
 public:
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  DESCRIBED(Crassus)
};

class Crixus : public Hero {
 public:
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  DESCRIBED(Crixus)
};
