/*
 * Offers OPERATE_OpenSmithTemple after the base and upgrade operations, provided there is a
 * building manager, HasSmithTemple is above 0 and the building is not in STATE_Upgrade.
 */
#include "heroes/crafting/SmithTemple.h"

#include "config/core/GameplayConfManager.h"
#include "game/buildings/OperateType.h"

namespace QuvUI {

DESCRIBE(SmithTemple, QELBuilding) {}

SmithTemple::OperateList SmithTemple::OperateCodes() {
  InitBaseCode();
  if (!BuildMgr()) return mOps;
  InitUpgradeCode();
  const bool open = Conf::GameplayConfManager::Instance()->GetConfField("HasSmithTemple") > 0;
  if (open && State() != STATE_Upgrade) AddOperateCode(OPERATE_OpenSmithTemple);
  return mOps;
}

}  // namespace QuvUI
