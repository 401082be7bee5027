/*
 * Shows a small dialog with the button that fits an item: wear or use through openPopDialog(),
 * take off through openUnarmedDialog(). Both go through open(), which shows or hides the root and
 * reports whether there is an icon to deal with.
 */
#include "devtools/testers/UIItemUsedTester.h"

#include "config/items/EquipmentConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/Item.h"

DESCRIBE(UIItemUsedTester, Component) {
  PARTS(goPopsRoot, btnArmed, btnUnarmed, btnUse);
  FUNCTIONS(Instance, openPopDialog, openUnarmedDialog);
}

Ref<UIItemUsedTester> UIItemUsedTester::Instance() { return *live<UIItemUsedTester>; }

void UIItemUsedTester::onWake() { *live<UIItemUsedTester> = this; }

// Starts closed, with all three buttons hidden.
void UIItemUsedTester::onStart() { open(nullptr); }

// Without an icon it closes. Buttons that an earlier icon has shown stay until then.
bool UIItemUsedTester::open(UIItemRef* icon) {
  goPopsRoot->active(icon != nullptr);
  if (icon) {
    mSelBagRef = icon;
  } else {
    for (const Ref<Button>& button : {btnArmed, btnUnarmed, btnUse}) button->node().active(false);
  }
  return icon != nullptr;
}

void UIItemUsedTester::openPopDialog(UIItemRef* icon) {
  if (!open(icon)) return;
  // An icon without an item gives no row. The cast then yields null, and the use button appears as
  // it does for anything that is not equipment.
  const std::shared_ptr<ItemConfig> row = icon->itRef ? icon->itRef->ItCf() : nullptr;
  const bool wearable = std::dynamic_pointer_cast<Conf::EquipmentConf>(row) != nullptr;
  (wearable ? btnArmed : btnUse)->node().active(true);
}

void UIItemUsedTester::openUnarmedDialog(UIItemRef* icon) {
  if (open(icon)) btnUnarmed->node().active(true);
}
