/*
 * Lets a node be dragged and sends it back to its home parent afterwards. OnPress and OnDrag track
 * the hold in mIsDragging and mStatus, and BeginDrag lifts the node to the drag parent. A drop
 * reaches SetMovableDrop through a container's OnDrop and is dealt with at once; a release noted
 * as Released is dealt with by onFrame.
 */
#include "unmade/ui/lists/ZVMovable.h"

#include "core/logs/ZVGdb.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Tween.h"
#include "engine/widgets/UiRoot.h"

namespace QuvUI {

using ZVTools::ZVGdb;

DESCRIBE(ZVDropContainer, Component) { HANDLERS(OnDrop); }

void ZVDropContainer::OnDrop(Node* dropped) {
  if (auto* const movable = dropped ? dropped->get<ZVMovable>() : nullptr) {
    movable->SetMovableDrop(this);
  }
}

DESCRIBE(ZVMovable, ZVDropContainer) {
  PARTS(useDrag, useScale, scaleTo, duration, dragRoot);
  PROPERTIES(Data);
  HANDLERS(OnMovableChanged, OnPress, OnDrag);
  FUNCTIONS(SetDragParent, SetParent, SetData, SetMovableDrop);
}

void ZVMovable::OnMovableChanged() {
  // While mIsDragging is set it stays under the drag parent, so the release must come before the
  // drop for it to go home.
  const bool moves = useDrag && !mIsDragging && mCachedParent;
  if (moves && mCachedParent != dragRoot->parent()) dragRoot->parent(mCachedParent);
  // At the start of a drag mStatus is still None, which makes it grow; Drop and Released shrink it
  // back.
  if (useScale) Grow(mStatus == DragSK::None || mStatus == DragSK::Drag);
  mStatus = DragSK::None;
}

void ZVMovable::Grow(bool larger) {
  auto& tween = TweenScale::begin(*dragRoot, duration, larger ? scaleTo : Vec3::one());
  tween.easeIn = tween.easeOut = true;
}

void ZVMovable::SetDragParent(Node* parent) { mDragParent = parent; }

void ZVMovable::SetParent(Node* parent, bool immediately) {
  if (mCachedParent == parent) return;
  mCachedParent = parent;
  if (immediately) dragRoot->parent(parent);
}

void ZVMovable::SetMovableDrop(ZVDropContainer* container) {
  ZVGdb::E("dropCon=" + container->node().name);
  mStatus = DragSK::Drop;
  if (auto* const other = dynamic_cast<ZVMovable*>(container)) other->OnMovableChanged();
  ZVGdb::E("move=" + node().name);
  OnMovableChanged();
}

void ZVMovable::OnPress(bool pressed) {
  if (!useDrag) return;
  mIsDragging = false;
  // So that the release reaches what lies below.
  if (auto* const box = get<BoxCollider>()) box->enabled(!pressed);
  // Left to onFrame so that a drop in between can come first; that resets mStatus, and nothing
  // runs twice.
  if (!pressed && useScale && mStatus == DragSK::Drag) mStatus = DragSK::Released;
}

void ZVMovable::OnDrag(Vec2 delta) {
  if (!useDrag) return;
  if (!std::exchange(mIsDragging, true)) BeginDrag();
  // Turns pixels into units: at 0.5 units per pixel, a delta of 10 moves it by 5.
  const float unit = mRoot ? mRoot->unitsPerPixel() : 1;
  dragRoot->localPosition(dragRoot->localPosition() + delta * unit);
}

void ZVMovable::BeginDrag() {
  if (mDragParent) dragRoot->parent(mDragParent);
  mRoot = dragRoot->nearestAbove<UiRoot>();
  const Vec3 place = dragRoot->localPosition();
  dragRoot->localPosition({place.x, place.y, 0});
  OnMovableChanged();
  // Set last, because OnMovableChanged resets mStatus to None.
  mStatus = DragSK::Drag;
}

void ZVMovable::onWake() {
  if (!dragRoot) dragRoot = &node();
}

void ZVMovable::onFrame() {
  if (mStatus != DragSK::Released) return;
  ZVGdb::E("released...");
  OnMovableChanged();
}

}  // namespace QuvUI
