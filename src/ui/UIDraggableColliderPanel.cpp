/*
 * Describes two components that belong together. UIDraggableColliderPanel carries the settings for
 * dragging, scrolling and momentum, but names no handlers. Those are on
 * UIDragPanelColliderContents, which has a draggablePanel part and handles press, drag and scroll.
 * The panel offers Press, Drag and Scroll as ordinary methods to match.
 */
#include "ui/UIDraggableColliderPanel.h"

DESCRIBE(UIDraggableColliderPanel, Component) {
  PARTS(restrictWithinPanel, disableDragIfFits, dragEffect, smoothDragStart, scale,
        scrollWheelFactor, momentumAmount, relativePositionOnReset, repositionClipping,
        customColliders, pageDrag);
}

Ref<ClipPanel> UIDraggableColliderPanel::panel() const { NOT_BUILT(); }

// Not const, unlike panel(), so it cannot be called on a const panel.
Bounds UIDraggableColliderPanel::bounds() { NOT_BUILT(); }

bool UIDraggableColliderPanel::shouldMoveHorizontally() { NOT_BUILT(); }

bool UIDraggableColliderPanel::shouldMoveVertically() { NOT_BUILT(); }

void UIDraggableColliderPanel::currentMomentum(Vec3 /*momentum*/) { NOT_BUILT(); }

bool UIDraggableColliderPanel::RestrictWithinBounds(bool /*instant*/) { NOT_BUILT(); }

void UIDraggableColliderPanel::DisableSpring() { NOT_BUILT(); }

void UIDraggableColliderPanel::UpdateScrollbars(bool /*recalculateBounds*/) { NOT_BUILT(); }

void UIDraggableColliderPanel::SetDragAmount(float /*x*/, float /*y*/, bool /*updateScrollbars*/) {
  NOT_BUILT();
}

void UIDraggableColliderPanel::ResetPosition() { NOT_BUILT(); }

void UIDraggableColliderPanel::MoveRelative(Vec3 /*offset*/) { NOT_BUILT(); }

// Takes the same Vec3 type as MoveRelative, so a mix-up of the two compiles without complaint.
void UIDraggableColliderPanel::MoveAbsolute(Vec3 /*offset*/) { NOT_BUILT(); }

void UIDraggableColliderPanel::Press(bool /*pressed*/) { NOT_BUILT(); }

// Has no argument, whereas OnDrag below gets a delta; the movement cannot be handed over through
// this call.
void UIDraggableColliderPanel::Drag() { NOT_BUILT(); }

void UIDraggableColliderPanel::Scroll(float /*delta*/) { NOT_BUILT(); }

float UIDraggableColliderPanel::CurrentOff() { NOT_BUILT(); }

void UIDraggableColliderPanel::onWake() { NOT_BUILT(); }

void UIDraggableColliderPanel::onStart() { NOT_BUILT(); }

void UIDraggableColliderPanel::onEnable() { NOT_BUILT(); }

void UIDraggableColliderPanel::onLateFrame() { NOT_BUILT(); }

DESCRIBE_ENUM(UIDraggableColliderPanel::DragEffect) { MEMBERS(None, Momentum, MomentumAndSpring); }

// The parts tie these contents to their panel, and the handlers are listed here only.
DESCRIBE(UIDragPanelColliderContents, Component) {
  PARTS(draggablePanel, panel);
  HANDLERS(OnPress, OnDrag, OnScroll);
}

void UIDragPanelColliderContents::OnPress(bool /*pressed*/) { NOT_BUILT(); }

void UIDragPanelColliderContents::OnDrag(Vec2 /*delta*/) { NOT_BUILT(); }

void UIDragPanelColliderContents::OnScroll(float /*delta*/) { NOT_BUILT(); }

void UIDragPanelColliderContents::onWake() { NOT_BUILT(); }

void UIDragPanelColliderContents::onStart() { NOT_BUILT(); }
