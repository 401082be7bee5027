// A hero who shoots, with a ball as her skill.
#pragma once

#include "battle/units/Hero.h"

struct ObjectData;
class Shockwave_01;

class Xiaoqiao : public Hero {
 public:
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;

 private:
  Ref<Shockwave_01> mAurora;
  DESCRIBED(Xiaoqiao)
};
