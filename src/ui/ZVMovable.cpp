/*
 * Describes a drop container and a movable built on it, along with the enum of drag stages.
 */
#include "ui/ZVMovable.h"

DESCRIBE_ENUM(DragSK) { MEMBERS(None, Drag, Drop, Released); }

namespace QuvUI {

DESCRIBE(ZVDropContainer, Component) { HANDLERS(OnDrop); }

void ZVDropContainer::OnDrop(Node* /*dropped*/) { NOT_BUILT(); }

// The base is ZVDropContainer, so a movable is a container too and can be handed to SetMovableDrop
// of another. OnDrop is listed with the base, not here.
DESCRIBE(ZVMovable, ZVDropContainer) {
  PARTS(useDrag, useScale, scaleTo, duration, dragRoot);
  HANDLERS(OnMovableChanged, OnPress, OnDrag);
}

void ZVMovable::OnMovableChanged() { NOT_BUILT(); }

void ZVMovable::SetDragParent(Node* /*parent*/) { NOT_BUILT(); }

void ZVMovable::SetParent(Node* /*parent*/, bool /*immediately*/) { NOT_BUILT(); }

void ZVMovable::SetMovableDrop(ZVDropContainer* /*container*/) { NOT_BUILT(); }

void ZVMovable::OnPress(bool /*pressed*/) { NOT_BUILT(); }

void ZVMovable::OnDrag(Vec2 /*delta*/) { NOT_BUILT(); }

void ZVMovable::onFrame() { NOT_BUILT(); }

}  // namespace QuvUI
