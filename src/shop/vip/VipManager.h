#pragma once

struct VipManager {
  DESCRIBED(VipManager)
};
