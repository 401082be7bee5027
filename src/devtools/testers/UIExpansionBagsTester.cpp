/*
 * Shows a price in diamonds and waits for an answer. open() stores the price and the callback,
 * confirming passes the price to that callback, and both answers hide the dialog.
 */
#include "devtools/testers/UIExpansionBagsTester.h"

#include "engine/object/Node.h"
#include "engine/widgets/Widgets.h"

DESCRIBE(UIExpansionBagsTester, Component) {
  PARTS(rootUI, txtInfo, btnClosed, btnConfirm);
  FUNCTIONS(Instance, open);
}

Ref<UIExpansionBagsTester> UIExpansionBagsTester::Instance() {
  return *live<UIExpansionBagsTester>;
}

void UIExpansionBagsTester::onWake() { *live<UIExpansionBagsTester> = this; }

void UIExpansionBagsTester::onStart() {
  btnClosed->click = {this, &UIExpansionBagsTester::onClosedClick};
  btnConfirm->click = {this, &UIExpansionBagsTester::onConfirmClick};
}

void UIExpansionBagsTester::onDestroy() {
  // The buttons may already be gone when this component is destroyed, hence the checks.
  if (btnClosed) btnClosed->click = nullptr;
  if (btnConfirm) btnConfirm->click = nullptr;
}

void UIExpansionBagsTester::open(int requiredDiamonds, const Delegate<void(int)>& callback) {
  rootUI->active(true);
  mRequiredDiamonds = requiredDiamonds;
  mCallback = callback;
  txtInfo->text(fmt::format("Need {} Diamonds!", requiredDiamonds));
}

void UIExpansionBagsTester::onClosedClick(Node* /*button*/) {
  rootUI->active(false);
  mCallback = nullptr;
}

void UIExpansionBagsTester::onConfirmClick(Node* button) {
  // Empties the field before the callback runs, so another confirm during that call cannot run the
  // same callback twice.
  std::exchange(mCallback, nullptr)(mRequiredDiamonds);
  onClosedClick(button);
}
