#include "channels/AndroidAdManager.h"

namespace MobAd {

DESCRIBE(AdConf) {}

DESCRIBE(AndroidAdManager) {}

DESCRIBE(GetMobAdRewards, ZVSnsEvent) {}

DESCRIBE(GetMobAdSettings, ZVSnsEvent) {}

DESCRIBE(MobAdData) {}

DESCRIBE(MobAdReward) {}

DESCRIBE(MobAdRewardData) {}

DESCRIBE(MobAdSettings) {}

DESCRIBE(ResData) {}

}  // namespace MobAd
