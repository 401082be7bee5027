#include "social/broadcast/UIGlobalMsgGrid.h"

DESCRIBE(UIGlobalMsgGrid, Component) { PARTS(sorted); }

void UIGlobalMsgGrid::reposition() { NOT_BUILT(); }

std::vector<Ref<MsgGlobal>> UIGlobalMsgGrid::getMessages() const { NOT_BUILT(); }
