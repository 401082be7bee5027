// A visual effect of pet battles: where it comes from, where it goes, how long it stays.
#pragma once

namespace Conf {

// The place on a pet.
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

// On that place, in a layer of its own, or free in the world where the target is.
enum class ShowSk : int { None = 0, Ui = 1, World = 2 };

struct PetEffectConf {
  std::string atlasName;  // of the bundle
  std::string ename;      // of the effect, and of its asset there
  HittedSk hitType = HittedSk::None;
  ShowSk showType = ShowSk::None;
  float duration = 1;  // in seconds, where the player of the effect names none
  int autoDestruct = 0;
  int resetRotation = 0;
  float flySpeed = 0;  // of one that is shot
  DESCRIBED(PetEffectConf)
};

}  // namespace Conf
