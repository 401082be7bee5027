#include "social/broadcast/UIGlobalMsgGrid.h"

DESCRIBE(UIGlobalMsgGrid, Component) {}
