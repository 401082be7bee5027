/*
 * Describes two components that both list a scale part; of the two only UIRotateObject names a
 * handler, OnDrag.
 */
#include "ui/UISRotate.h"

DESCRIBE(UISRotate, Component) { PARTS(m_Speed, scale); }

void UISRotate::onFrame() { NOT_BUILT(); }

DESCRIBE(UIRotateObject, Component) {
  PARTS(target, scale);
  HANDLERS(OnDrag);
}

void UIRotateObject::OnDrag(Vec2 /*delta*/) { NOT_BUILT(); }
