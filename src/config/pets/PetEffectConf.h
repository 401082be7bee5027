#pragma once

namespace Conf {

enum class HittedSk : int {
  None = 0,
  Root = 1,
  Head = 2,
  Body = 3,
  Foot = 4,
  HeadAbove = 5,
  BodyFront = 6,
  FootFollow = 7,
  NoBody = 8
};

enum class ShowSk : int { None = 0, Ui = 1, World = 2 };

struct PetEffectConf {
  DESCRIBED(PetEffectConf)
};

}  // namespace Conf
