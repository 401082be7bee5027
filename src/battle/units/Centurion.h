// A hero who whirls his weapon. In a replay with events his death comes from the record only.
#pragma once

#include "battle/units/Hero.h"

struct ObjectData;
class Whirlwind;

class Centurion : public Hero {
 public:
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;

 private:
  Ref<Whirlwind> mWhirlwind;
  DESCRIBED(Centurion)
};
