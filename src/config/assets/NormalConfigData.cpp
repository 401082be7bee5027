#include "config/assets/NormalConfigData.h"

DESCRIBE(NormalConfigData, DataAsset) { FIELDS(unionMaxLevel, ChatTownLvLimit, VipShipLimitVipLv); }

Ref<NormalConfigData> NormalConfigData::Instance() { NOT_BUILT(); }
