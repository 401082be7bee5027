/*
 * Declares AnimControl, a Component with two nested reference types, together with the animation
 * enums and a set of small described structs for statistics and delegates.
 */
#pragma once

#include "engine/object/Component.h"

/* Names no values of its own, so a number becomes one only through an explicit conversion. */
enum class AnimationControlType : int {};

/* The numbers are written out, so moving a line does not change its value. */
enum class AnimationType : int {
  Idle = 0,
  Walk = 1,
  Attack = 2,
  StandBy = 3,
  Dead = 4,
  SAttack = 5,
  Fall = 6,
  ClimbUp = 7,
  SecKill = 8
};

class AnimControl : public Component {
 public:
  struct AngleCachedRef {
    DESCRIBED(AngleCachedRef)
  };
  struct AngleRef {
    DESCRIBED(AngleRef)
  };
  DESCRIBED(AnimControl)
};

struct AnimDirect {
  DESCRIBED(AnimDirect)
};

struct AnimDirect16 {
  DESCRIBED(AnimDirect16)
};

struct AnimationStat {
  DESCRIBED(AnimationStat)
};

struct AttackActionDelegate {
  DESCRIBED(AttackActionDelegate)
};

struct AttackCompleteDelegate {
  DESCRIBED(AttackCompleteDelegate)
};

struct S_AttackActionDelegate {
  DESCRIBED(S_AttackActionDelegate)
};

struct S_AttackAllCompleteDelegate {
  DESCRIBED(S_AttackAllCompleteDelegate)
};
