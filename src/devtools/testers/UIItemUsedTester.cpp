#include "devtools/testers/UIItemUsedTester.h"

DESCRIBE(UIItemUsedTester, Component) { PARTS(goPopsRoot, btnArmed, btnUnarmed, btnUse); }

Ref<UIItemUsedTester> UIItemUsedTester::Instance() { NOT_BUILT(); }

void UIItemUsedTester::onWake() { NOT_BUILT(); }

void UIItemUsedTester::onStart() { NOT_BUILT(); }

void UIItemUsedTester::openPopDialog(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIItemUsedTester::openUnarmedDialog(UIItemRef* /*icon*/) { NOT_BUILT(); }
