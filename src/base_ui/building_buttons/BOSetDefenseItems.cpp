/*
 * Shows whether the selected building carries a defence item and, if it has none, lets the player
 * choose one from the bag. Init looks the item up by the building's uID and sets text, countdown
 * and grey from it. OnClick looks it up again, so it goes by the state at the click and not by
 * what Init saw.
 */
#include "base_ui/building_buttons/BOSetDefenseItems.h"

#include "base/walls_and_items/DefenseItemManager.h"
#include "base/walls_and_items/EquipDefenseItem.h"
#include "base_ui/building_info/UIDefenseItemPost.h"
#include "config/buildings/DefenseItemBombConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Widget.h"
#include "game/AtHand.h"
#include "game/buildings/QELBuilding.h"
#include "inventory/items/Consumable.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"
#include "ui/texts_and_pictures/UILabelEx.h"

namespace QuvUI {

DESCRIBE(BOSetDefenseItems, BuildingOperate) {
  PARTS(lblInfo, lblTime);
  HANDLERS(OnClick, OnExpireTimeCompleted);
}

static bool BagHasItems() {
  return !ItemDataManager::Instance()->getCategories<Inv::DefenseItem>(Inv::Item::InTheBag).empty();
}

void BOSetDefenseItems::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  const auto item = QuvData::DefenseItemManager::Instance()->FindDefenseItem(building->uID);
  // A countdown needs an item with a table row whose once_only is below 1; otherwise the time
  // label is hidden.
  const bool expires = item && item->ItCf() && item->ItCf()->once_only < 1;
  lblInfo->node().active(true);
  lblTime->node().active(expires);
  if (expires) {
    AutoRefreshCoolDown* const countdown = AutoRefreshCoolDown::AddCoolDown(lblTime);
    countdown->SetEndTime(item->expire_time);
    countdown->SetCompleteDlg({this, &BOSetDefenseItems::OnExpireTimeCompleted});
  }
  lblInfo->text(Conf::LangMappingKeys::GetString(item ? "ITEM_Armed" : "ITEM_Arm"));
  // Reads as (item || BagHasItems()) ? 0 : 1, so the button is grey only when nothing is carried
  // and the bag has nothing to offer.
  for (const Ref<Widget>& widget : mWidgets) widget->grey = item || BagHasItems() ? 0 : 1;
}

void BOSetDefenseItems::OnClick() {
  if (QuvData::DefenseItemManager::Instance()->FindDefenseItem(mBuilding->uID)) return;
  if (BagHasItems()) {
    UIDefenseItemPost::Open(mBuilding);
  } else {
    // A grey button still takes the click, and this tip tells the player why nothing opens.
    showRedTip(Conf::LangMappingKeys::GetString("LackDefenseItemHint"));
  }
}

void BOSetDefenseItems::OnExpireTimeCompleted() { lblTime->node().active(false); }

}  // namespace QuvUI
