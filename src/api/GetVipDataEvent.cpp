#include "api/GetVipDataEvent.h"

DESCRIBE(GetDailyIronEvent, ZVSnsEvent) {}

DESCRIBE(GetGemEvent, ZVSnsEvent) {}

DESCRIBE(GetVipDataEvent, ZVSnsEvent) {}

DESCRIBE(GetVipDataEvent::SvData) {}

DESCRIBE(GetVipDataEvent::VipHero) {}

DESCRIBE(GetVipDataEvent::VipReward) {}

DESCRIBE(VipHeroRecoveryEvent, ZVSnsEvent) {}

DESCRIBE(VipHeroRecoveryEvent::VipHeroRecoveryData) {}
