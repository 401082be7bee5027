#pragma once

struct PrivilegeData {
  DESCRIBED(PrivilegeData)
};

struct VipData {
  DESCRIBED(VipData)
};

struct VipExtra {
  DESCRIBED(VipExtra)
};
