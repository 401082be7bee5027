#include "social/broadcast/UIMsgTabs.h"

DESCRIBE(UIMsgTabs, Component) { PARTS(goTabs); }

void UIMsgTabs::onTabClick(int /*index*/) { NOT_BUILT(); }

DESCRIBE(UIMsgTips, Component) { PARTS(rootTips, txtMsgNum); }

void UIMsgTips::addMessage() { NOT_BUILT(); }

void UIMsgTips::resetMessage() { NOT_BUILT(); }
