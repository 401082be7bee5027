/*
 * Opens the smithing screen on a click, after calling BindAllSendData. The click does nothing when
 * the building is not a SmithTemple.
 */
#include "heroes/crafting/BOOpenSmithTemple.h"

#include "heroes/crafting/SmithTemple.h"
#include "heroes/crafting/UISmithingManager.h"
#include "net/session/SnsGameManager.h"

namespace QuvUI {

DESCRIBE(BOOpenSmithTemple, BuildingOperate) {}

void BOOpenSmithTemple::OnClick() {
  if (!dynamic_cast<SmithTemple*>(mBuilding.get())) return;
  SnsGameManager::instance()->BindAllSendData();
  UISmithingManager::Open();
}

}  // namespace QuvUI
