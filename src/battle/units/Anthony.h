// Heroes who call troops to their support.
#pragma once

#include "battle/units/Hero.h"

class HeroName;
struct ObjectData;
class SupportCall;

class Anthony : public Hero {
 public:
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateAttack() override;

 private:
  // The hero's mSkill under its real type, or null if that is another skill.
  Ref<SupportCall> mSupportCall;
  DESCRIBED(Anthony)
};

// Carries its owner's name.
class Mercenary : public Hero {
 public:
  void Clear() override;
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;
  void StateReplayDestroy(QELMessage* message) override;
  void StateAttack() override;

 private:
  // Set in Init from mSkill; null for any other skill.
  Ref<SupportCall> mSupportCall;
  // Made in Init and checked for null before each Clear.
  Ref<HeroName> mHeroName;
  DESCRIBED(Mercenary)
};
