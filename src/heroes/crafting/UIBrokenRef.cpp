/*
 * Shows one yield, either an item through uiRef or a resource through an icon made when needed,
 * with its number below. For an item the caller sets uiRef and the number itself; for a resource
 * SetResConf does it all.
 */
#include "heroes/crafting/UIBrokenRef.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/bag/UIResouceRef.h"
#include "heroes/data/RequiredConfig.h"

DESCRIBE(UIBrokenRef, Component) { PARTS(uiRef, txtNum, root); }

void UIBrokenRef::setVisible(bool visible) {
  mIsVisible = visible;
  node().active(visible);
  // Showing resets the number, so setNumber has to come after setVisible.
  if (visible) brokenNum = 0;
}

Ref<UIResouceRef> UIBrokenRef::CreateBrokenResouce(Resource type) {
  // The item's icon gives way to the resource. Whoever shows an item here later must switch it on
  // again.
  uiRef->node().active(false);
  if (newRef) {
    newRef->refresh(type);
    return newRef;
  }
  newRef = UIResouceRef::Create(type);
  newRef->node().parent(root, false);
  newRef->node().localPosition({});
  newRef->node().localScale(Vec3::one());
  return newRef;
}

void UIBrokenRef::destroyResouceRef() {
  if (newRef) newRef->node().destroyNow();
  newRef = nullptr;
}

void UIBrokenRef::SetResConf(const Resouce_BreakdownConfig* rcc) {
  setVisible(rcc != nullptr);
  if (!rcc) return;
  CreateBrokenResouce(rcc->resouce_type);
  setNumber(rcc->number);
  refresh();
}

void UIBrokenRef::refresh() {
  if (uiRef && uiRef->node().active()) uiRef->refresh();
  // A number below 1 counts as unknown.
  txtNum->text(brokenNum < 1 ? "???" : std::to_string(brokenNum));
}
