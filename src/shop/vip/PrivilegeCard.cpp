#include "shop/vip/PrivilegeCard.h"

DESCRIBE(PrivilegeCard, Component) { PARTS(txtVipTitle, txtPrevilege); }

void PrivilegeCard::SetVipConfig(const std::shared_ptr<Conf::VipConf>& /*row*/) { NOT_BUILT(); }
