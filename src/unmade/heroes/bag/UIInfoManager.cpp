/*
 * Shows one item in a box and passes button presses on to the bag screen. Opening picks one of
 * four sections by the class of the item's row, gives it the item and lets it fill its labels.
 * Arm, Unarm and Use hand the remembered icon to UIHerosAndBags and then hide the box, while Close
 * only hides it. Other code reaches the box through sInstance, which onWake sets and onDestroy
 * clears.
 */
#include "unmade/heroes/bag/UIInfoManager.h"

#include "config/items/CompoundsConf.h"
#include "config/items/ConsumableConf.h"
#include "config/items/EquipmentConf.h"
#include "config/items/ItemConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "heroes/bag/UIHerosAndBags.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemAssets.h"
#include "inventory/items/ItemDataManager.h"

DESCRIBE(UIInfoManager, Component) {
  PARTS(btnClose, btnArm, btnUnarm, btnUse, rootInfos, equipmentCf, consumableCf, plansCf,
        decomposerCf);
}

UIInfoManager* UIInfoManager::sInstance() { return *live<UIInfoManager>; }

void UIInfoManager::open(UIItemRef* icon) {
  // Kept for the button handlers, which act on the icon and not on the item.
  uiSelectedRef = icon;
  open(icon->itRef);
}

void UIInfoManager::open(const std::shared_ptr<Inv::Item>& item) {
  rootInfos->active(true);
  const std::shared_ptr<ItemConfig> row = item->ItCf();
  if (!row) return;
  // Also the fallback: a row of a class that no branch below knows is shown in the decomposer
  // section.
  ItemInfoCf* section = &decomposerCf;
  if (std::dynamic_pointer_cast<Conf::EquipmentConf>(row)) {
    section = &equipmentCf;
    // An item in the bag offers Arm and one on the hero offers Unarm; in any other place both stay
    // hidden.
    btnArm->node().active(item->place == Inv::Item::InTheBag);
    btnUnarm->node().active(item->place == Inv::Item::InTheHero);
  } else {
    // Whatever is not equipment can be used, plans and fallback kinds included.
    btnUse->node().active(true);
    if (std::dynamic_pointer_cast<Conf::ConsumableConf>(row) ||
        std::dynamic_pointer_cast<Conf::EnergyConf>(row)) {
      section = &consumableCf;
    } else if (std::dynamic_pointer_cast<Conf::CompoundsConf>(row)) {
      section = &plansCf;
    }
  }
  // Has to be set before refreshUI, which reads the item from the section.
  section->itRef = item;
  section->rootUi->active(true);
  section->refreshUI();
}

void UIInfoManager::onWake() { *live<UIInfoManager> = this; }

void UIInfoManager::onStart() {
  mDataMgr = ItemDataManager::Instance();
  btnArm->click = {this, &UIInfoManager::onButtonArm};
  btnUnarm->click = {this, &UIInfoManager::onButtonUnarm};
  btnUse->click = {this, &UIInfoManager::onButtonUse};
  btnClose->click = {this, &UIInfoManager::onButtonClose};
  // Whatever the scene left showing is hidden, and so is a box that was opened before onStart.
  Hide();
}

void UIInfoManager::onDestroy() {
  // Cleared only while it still points here, so that a box which woke later keeps its place when
  // this one goes.
  if (*live<UIInfoManager> == this) *live<UIInfoManager> = nullptr;
}

void UIInfoManager::onButtonArm(Node* /*button*/) {
  ZVTools::ZVGdb::L("<-------onButtonArm------->");
  // Without a bag screen the press merely closes the box.
  if (UIHerosAndBags::sInstance()) UIHerosAndBags::sInstance()->itemArmed(uiSelectedRef);
  Hide();
}

void UIInfoManager::onButtonUnarm(Node* /*button*/) {
  ZVTools::ZVGdb::L("<-------onButtonUnarm------->");
  if (UIHerosAndBags::sInstance()) UIHerosAndBags::sInstance()->itemUnarmed(uiSelectedRef);
  Hide();
}

void UIInfoManager::onButtonUse(Node* /*button*/) {
  ZVTools::ZVGdb::L("<-------onButtonUse------->");
  if (UIHerosAndBags::sInstance()) UIHerosAndBags::sInstance()->itemUsed(uiSelectedRef);
  Hide();
}

void UIInfoManager::onButtonClose(Node* /*button*/) {
  ZVTools::ZVGdb::L("<-------onButtonClose------->");
  Hide();
}

void UIInfoManager::Hide() {
  rootInfos->active(false);
  // The sections are of four different types, so the list holds pointers to their common base.
  for (const ItemInfoCf* const section : std::initializer_list<const ItemInfoCf*>{
           &equipmentCf, &consumableCf, &plansCf, &decomposerCf}) {
    section->rootUi->active(false);
  }
  for (const Ref<ClickListener>& button : {btnArm, btnUnarm, btnUse}) button->node().active(false);
}

DESCRIBE(UIInfoManager::ItemInfoCf) { FIELDS(itRef, itCf, rootUi, spriteItem, txtName, txtInfo); }

void UIInfoManager::ItemInfoCf::refreshUI() {
  // Looked up afresh by item_code and kept in itCf, where the derived versions find it after this
  // has run.
  itCf = Conf::ItemConfManager::Instance()->getItemConfig(itRef->item_code);
  if (!itCf) return;
  txtName->color = ItemAssets::Instance()->getQualityColor(*itCf);
  txtName->text(itCf->name);
  spriteItem->picture(itCf->sprite);
  // Replaces the whole text, so additions of the derived versions don't pile up. Equipment of
  // level 3 gives "Lv==>3" and below it "Equipment==>" with the description.
  txtInfo->text(fmt::format("Lv==>{}\n", itRef->level));
}

DESCRIBE(UIInfoManager::EquipmentInfoCf, UIInfoManager::ItemInfoCf) {}

void UIInfoManager::EquipmentInfoCf::refreshUI() {
  ItemInfoCf::refreshUI();
  // Without a row the base method has left the old text in place, so nothing may be added to it.
  if (itCf) txtInfo->text(txtInfo->text() + "Equipment==>" + itCf->desc);
}

DESCRIBE(UIInfoManager::ConsumableInfoCf, UIInfoManager::ItemInfoCf) {}

void UIInfoManager::ConsumableInfoCf::refreshUI() {
  ItemInfoCf::refreshUI();
  if (itCf) txtInfo->text(txtInfo->text() + "Consumable==>" + itCf->desc);
}

DESCRIBE(UIInfoManager::PlansInfoCf, UIInfoManager::ItemInfoCf) {}

void UIInfoManager::PlansInfoCf::refreshUI() {
  ItemInfoCf::refreshUI();
  if (itCf) txtInfo->text(txtInfo->text() + "Plans==>" + itCf->desc);
}

DESCRIBE(UIInfoManager::DecomposerInfoCf, UIInfoManager::ItemInfoCf) {}

void UIInfoManager::DecomposerInfoCf::refreshUI() {
  ItemInfoCf::refreshUI();
  if (itCf) txtInfo->text(txtInfo->text() + "Decomposer==>" + itCf->desc);
}

DESCRIBE(BagSlot, Component) {}
