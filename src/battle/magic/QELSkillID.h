// The kinds of hero skills.
#pragma once

class Aurora;
class FlashStorm;
class Shockwave_01;
class Stonebowler;
class Summon_01;
class SupportCall;
class Whirlwind;
class Whirlwind_01;
class Whirlwind_02;

// The values are written out and run from 0 to 14 without gaps. A skill class names its own as
// type, as QelThunderstrike does with 11.
enum class QELSkillID : int {
  Whirlwind = 0,
  Aurora = 1,
  SupportCall = 2,
  FootCall = 3,
  Summon_01 = 4,
  Shockwave_01 = 5,
  Whirlwind_01 = 6,
  Whirlwind_02 = 7,
  Qinglongaoyi = 8,
  FlashStorm = 9,
  Production = 10,
  Thunderstrike = 11,
  Stonebowler = 12,
  RockFall = 13,
  FollowSupport = 14
};
