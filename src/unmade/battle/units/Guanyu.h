// Heroes who carry their owner's name and show an effect at each hit.
#pragma once

#include "battle/units/Hero.h"

class HeroName;
struct ObjectData;
class Summon_01;
class Whirlwind_02;

class Guanyu : public Hero {
 public:
  void Clear() override;
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;
  void StateReplayDestroy(QELMessage* message) override;
  void StateAttack() override;

 private:
  Ref<Whirlwind_02> mHeroSkill;
  Ref<HeroName> mHeroName;
  DESCRIBED(Guanyu)
};

// Calls troops with his skill.
class Liubei : public Hero {
 public:
  void Clear() override;
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;
  void StateReplayDestroy(QELMessage* message) override;
  void StateAttack() override;
  void StateSkill() override;

 private:
  Ref<Summon_01> mHeroSkill;
  Ref<HeroName> mHeroName;
  DESCRIBED(Liubei)
};
