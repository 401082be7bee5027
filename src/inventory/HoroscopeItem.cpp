#include "inventory/HoroscopeItem.h"

DESCRIBE(HoroscopeItem, NewEventDispatcher) {
  PARTS(BlessMask, TxtName, TxtName_Bag, TxtLv_Bag, BlessMaskAlpha);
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

void HoroscopeItem::onDrag(Vec2 /*delta*/) { NOT_BUILT(); }

void HoroscopeItem::onClick() { NOT_BUILT(); }

void HoroscopeItem::onPress(bool /*pressed*/) { NOT_BUILT(); }
