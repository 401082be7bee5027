/*
 * Declares the ad records, the manager and two events, which derive from ZVSnsEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace MobAd {

struct AdConf {
  DESCRIBED(AdConf)
};

struct AndroidAdManager {
  DESCRIBED(AndroidAdManager)
};

// The manager has a method of the same name, which hides this type inside its scope.
struct GetMobAdRewards : ZVSnsEvent {
  DESCRIBED(GetMobAdRewards)
};

struct GetMobAdSettings : ZVSnsEvent {
  DESCRIBED(GetMobAdSettings)
};

struct MobAdData {
  DESCRIBED(MobAdData)
};

struct MobAdReward {
  DESCRIBED(MobAdReward)
};

struct MobAdRewardData {
  DESCRIBED(MobAdRewardData)
};

struct MobAdSettings {
  DESCRIBED(MobAdSettings)
};

struct ResData {
  DESCRIBED(ResData)
};

}  // namespace MobAd
