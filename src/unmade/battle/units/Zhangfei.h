// Whirls his weapon, like Centurion.
#pragma once

#include "battle/units/Hero.h"

// A Hero with a typed reference to his whirlwind, who overrides how he is set up and destroyed.
struct ObjectData;
class Whirlwind_01;

class Zhangfei : public Hero {
 public:
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;

 private:
  Ref<Whirlwind_01> mWhirlwind;
  DESCRIBED(Zhangfei)
};
