// Heroes who whirl their weapon. In a replay with events their death comes from the record only.
#pragma once

#include "battle/units/Hero.h"

struct ObjectData;
class Whirlwind;
class Whirlwind_01;

class Centurion : public Hero {
 public:
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;

 private:
  Ref<Whirlwind> mWhirlwind;
  DESCRIBED(Centurion)
};

// Nothing makes one here.
class Zhangfei : public Hero {
 public:
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;

 private:
  Ref<Whirlwind_01> mWhirlwind;
  DESCRIBED(Zhangfei)
};
