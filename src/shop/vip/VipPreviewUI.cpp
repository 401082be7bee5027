#include "shop/vip/VipPreviewUI.h"

DESCRIBE(VipPreviewUI, Component) {}

DESCRIBE_ENUM(VipPreviewUI::PreviewSk) { MEMBERS(); }

DESCRIBE(VipPreviewUI::UIVipBar) {}
