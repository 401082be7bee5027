/*
 * Declares the horn and bugle events and fixes the numbers of the horn types. The type enum and
 * HornData stand at global scope with aliases in SendHornEvent, so the enum can be used without
 * going through the class.
 */
#pragma once

#include "net/ZVSnsEvent.h"

enum class SendHornEvent_HornType : int;
struct SendHornEvent_HornData;

enum class SendHornEvent_HornType : int {
  askHorn = 0,
  invite = 1,
  provokeP = 2,
  provokeG = 3,
  worldHorn = 4,
  /* Numbering jumps from 4 to 101 here, so the values can't serve as indexes into an array with
     one slot per type. */
  RecruitInvite = 101,
  RecruitAsk = 102
};

struct GetBugleInfoEvent : ZVSnsEvent {
  struct BugleInfo {
    DESCRIBED(BugleInfo)
  };
  struct BugleRef {
    DESCRIBED(BugleRef)
  };
  DESCRIBED(GetBugleInfoEvent)
};

struct GetFreeBugleEvent : ZVSnsEvent {
  struct FreeBugleData {
    DESCRIBED(FreeBugleData)
  };
  DESCRIBED(GetFreeBugleEvent)
};

struct SendHornEvent : ZVSnsEvent {
  using HornType = SendHornEvent_HornType;
  using HornData = SendHornEvent_HornData;
  DESCRIBED(SendHornEvent)
};

struct SendHornEvent_HornData {
  DESCRIBED(SendHornEvent_HornData)
};
