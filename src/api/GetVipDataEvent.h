/*
 * Declares the VIP, iron and gem events, with the payload structs nested in the event they belong
 * to.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct GetDailyIronEvent : ZVSnsEvent {
  DESCRIBED(GetDailyIronEvent)
};

struct GetGemEvent : ZVSnsEvent {
  DESCRIBED(GetGemEvent)
};

struct GetVipDataEvent : ZVSnsEvent {
  /* VipHero and VipReward are declared after this struct, so it cannot name them without a
     declaration placed ahead of it. */
  struct SvData {
    DESCRIBED(SvData)
  };
  struct VipHero {
    DESCRIBED(VipHero)
  };
  struct VipReward {
    DESCRIBED(VipReward)
  };
  DESCRIBED(GetVipDataEvent)
};

struct VipHeroRecoveryEvent : ZVSnsEvent {
  struct VipHeroRecoveryData {
    DESCRIBED(VipHeroRecoveryData)
  };
  DESCRIBED(VipHeroRecoveryEvent)
};
