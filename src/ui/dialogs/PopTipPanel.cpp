/*
 * Fills a panel with a text, captions and a callback for each button, and hands a click to the
 * callback of its side. A click uses up both callbacks, so SetInfo has to run again before the
 * next one.
 */
#include "ui/dialogs/PopTipPanel.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"

DESCRIBE(PopTipPanel, NewBaseUI) {
  PARTS(Btn_Left, Btn_Right, Txt_Info);
  HANDLERS(OnClickLeft, OnClickRight);
}

static void caption(const Ref<Node>& button, const std::string& text) {
  if (text.empty()) return;
  if (Label* const label = button->find<Label>("Text")) label->text(text);
}

void PopTipPanel::SetInfo(const std::string& info, const std::string& left,
                          const std::string& right, const Action& leftCallBack,
                          const Action& rightCallBack) {
  Txt_Info->text(info);
  caption(Btn_Left, left);
  caption(Btn_Right, right);
  this->leftCallBack = leftCallBack;
  this->rightCallBack = rightCallBack;
}

void PopTipPanel::SetInfo(const std::string& info, const std::string& one, const Action& callBack) {
  SetInfo(info, one, "", callBack, nullptr);
  Btn_Right->active(false);
  // With the right button hidden, the remaining one moves to the origin of its parent.
  Btn_Left->localPosition({});
}

void PopTipPanel::Clear() {
  leftCallBack = nullptr;
  rightCallBack = nullptr;
}

void PopTipPanel::OnClickLeft() {
  // The copy outlives Clear, and clearing first means that a callback which calls SetInfo again
  // keeps its new actions.
  const Action clicked = leftCallBack;
  Clear();
  clicked();
}

void PopTipPanel::OnClickRight() {
  const Action clicked = rightCallBack;
  Clear();
  clicked();
}

void PopTipPanel::onDestroy() { Clear(); }
