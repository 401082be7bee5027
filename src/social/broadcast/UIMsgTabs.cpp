/*
 * Shows one tab out of several, and keeps a badge that counts new messages up to a limit and hides
 * at zero.
 */
#include "social/broadcast/UIMsgTabs.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"

DESCRIBE(UIMsgTabs, Component) {
  PARTS(goTabs);
  HANDLERS(onTabClick, onSwitch);
}

void UIMsgTabs::onTabClick(int index) {
  for (std::size_t i = 0; i < goTabs.size(); ++i) {
    // An index outside the list matches no tab and hides them all.
    goTabs[i]->active(static_cast<int>(i) == index);
  }
}

void UIMsgTabs::onSwitch(bool on) { onTabClick(on ? 1 : 0); }

DESCRIBE(UIMsgTips, Component) {
  PARTS(rootTips, txtMsgNum);
  HANDLERS(resetMessage);
}

void UIMsgTips::onStart() { Show(mMsgNum); }

void UIMsgTips::Show(int count) {
  // The stored count is capped, not just the text: at 99 one more message leaves it at 99.
  mMsgNum = std::min(count, MaxMsgNumber);
  rootTips->active(mMsgNum > 0);
  txtMsgNum->text(mMsgNum > 0 ? std::to_string(mMsgNum) : "");
}

void UIMsgTips::addMessage() { Show(mMsgNum + 1); }

void UIMsgTips::resetMessage() { Show(0); }
