#include "shop/vip/VipData.h"

DESCRIBE(PrivilegeData) { FIELDS(type, number); }

DESCRIBE(VipExtra) { FIELDS(level, expire_time); }

DESCRIBE(VipData) { FIELDS(cost, privileges, extra, challenge_times, total_challenge_times); }

int VipData::GetNumber(VipAssets_PrivilegeType /*type*/) const { NOT_BUILT(); }

void VipData::SetNumber(VipAssets_PrivilegeType /*type*/, int /*number*/) { NOT_BUILT(); }
