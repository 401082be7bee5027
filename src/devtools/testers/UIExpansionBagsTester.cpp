#include "devtools/testers/UIExpansionBagsTester.h"

DESCRIBE(UIExpansionBagsTester, Component) { PARTS(rootUI, txtInfo, btnClosed, btnConfirm); }

Ref<UIExpansionBagsTester> UIExpansionBagsTester::Instance() { NOT_BUILT(); }

void UIExpansionBagsTester::onWake() { NOT_BUILT(); }

void UIExpansionBagsTester::onStart() { NOT_BUILT(); }

void UIExpansionBagsTester::onDestroy() { NOT_BUILT(); }

void UIExpansionBagsTester::open(int /*requiredDiamonds*/,
                                 const Delegate<void(int)>& /*callback*/) {
  NOT_BUILT();
}

void UIExpansionBagsTester::onClosedClick(Node* /*button*/) { NOT_BUILT(); }

void UIExpansionBagsTester::onConfirmClick(Node* /*button*/) { NOT_BUILT(); }
