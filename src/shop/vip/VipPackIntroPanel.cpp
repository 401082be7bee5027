#include "shop/vip/VipPackIntroPanel.h"

DESCRIBE(VipPackIntroPanel, QuvUIBase) {
  PARTS(label_title, trans_iconParent, label_info, trans_collider);
}

void VipPackIntroPanel::open(int /*level*/, const VipSinglePackPredefine& /*pack*/) { NOT_BUILT(); }

void VipPackIntroPanel::close() { NOT_BUILT(); }
