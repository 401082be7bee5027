/*
 * Lists what HoroscopeItem is made of: masks, name and level texts, and handlers for drag, click
 * and press.
 */
#include "inventory/HoroscopeItem.h"

// TxtName and TxtName_Bag are two parts of their own, as are BlessMask and BlessMaskAlpha, so code
// that changes one of a pair has to consider the other.
DESCRIBE(HoroscopeItem, NewEventDispatcher) {
  PARTS(BlessMask, TxtName, TxtName_Bag, TxtLv_Bag, BlessMaskAlpha);
  HANDLERS(OnDrag, OnClick, OnPress);
}

void HoroscopeItem::onStart() { NOT_BUILT(); }

void HoroscopeItem::init(const std::shared_ptr<BlessingItemData>& /*data*/) { NOT_BUILT(); }

void HoroscopeItem::SetNameVisible(bool /*isShow*/) { NOT_BUILT(); }

Color HoroscopeItem::getTextColor(int /*quality*/) const { NOT_BUILT(); }

void HoroscopeItem::SetBlessMask(bool /*isShow*/) { NOT_BUILT(); }

void HoroscopeItem::SetClickEnable(bool /*isEnable*/) { NOT_BUILT(); }

void HoroscopeItem::SetMouseMove(Node* /*parent*/) { NOT_BUILT(); }

void HoroscopeItem::SetMouseMoveOver(Node* /*parent*/) { NOT_BUILT(); }

void HoroscopeItem::SetMove(Vec3 /*target*/) { NOT_BUILT(); }

void HoroscopeItem::Move() { NOT_BUILT(); }

void HoroscopeItem::OnDrag(Vec2 /*delta*/) { NOT_BUILT(); }

void HoroscopeItem::OnClick() { NOT_BUILT(); }

void HoroscopeItem::OnPress(bool /*pressed*/) { NOT_BUILT(); }
