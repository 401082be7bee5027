/*
 * Shows the state of one item slot and passes clicks and drops on to its owner through two
 * delegates. The cell itself moves no item: whoever sets the delegates decides what a click or
 * drop does.
 */
#include "ui/grids/UICell.h"

#include "config/items/EquipmentConf.h"
#include "config/items/ItemConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "heroes/bag/UIItemRef.h"
#include "ui/grids/GridCells.h"

DESCRIBE(UICell, Component) {
  PARTS(mParts, customParts, position, sprLocked, sketchSprite);
  PROPERTIES(IsLocked);
  HANDLERS(OnClick, OnDrop);
  FUNCTIONS(SetCellSketch);
}

void UICell::IsLocked(bool locked) {
  mIsLocked = locked;
  sprLocked->node().active(locked);
}

void UICell::SetCellSketch(int hid) {
  const auto artifact = Conf::ItemConfManager::Instance()->GetArtifact(QELObjectID(hid), mParts);
  if (!sketchSprite) return;
  // Without an artifact the picture is emptied, so the sketch of an earlier hero does not stay.
  sketchSprite->picture(artifact ? artifact->sketch_sprite : "");
  if (!artifact) return;
  sketchSprite->naturalSize();
}

int UICell::sortCell(const UICell& a, const UICell& b) {
  return GridCells::compareNames(a.node(), b.node());
}

void UICell::OnClick() { evtOnCellClick(this); }

void UICell::OnDrop(Node* dropped) {
  // Dropped nodes without a UIItemRef are ignored, so a listener gets an item that is not null.
  if (auto* const item = dropped ? dropped->get<UIItemRef>() : nullptr) evtOnCellDrop(this, item);
}

void UICell::onDestroy() {
  evtOnCellClick = nullptr;
  evtOnCellDrop = nullptr;
}
