/*
 * Describes the fields of the built-in limits and loads their asset by RES_NAME.
 */
#include "config/assets/NormalConfigData.h"

#include "boot/start/GameDataLoader.h"

DESCRIBE(NormalConfigData, DataAsset) { FIELDS(unionMaxLevel, ChatTownLvLimit, VipShipLimitVipLv); }

Ref<NormalConfigData> NormalConfigData::Instance() {
  return GameDataLoader::Load<NormalConfigData>(RES_NAME);
}
