// The gifts of each VIP level.
#pragma once

#include "engine/store/DataAsset.h"

namespace Inv {
struct Horn;
}  // namespace Inv

// A new member also needs a text key in VipPackIntroPanel::open, or its gifts are not listed
// there.
enum class Enum_Vip_Pack_ItemType : int { Diamond = 0, Horn = 1, Gold = 2, Food = 3 };

struct VipSinglePackItem {
  Enum_Vip_Pack_ItemType type = Enum_Vip_Pack_ItemType::Diamond;
  int count = 0;
  DESCRIBED(VipSinglePackItem)
};

struct VipSinglePackPredefine {
  std::string levelIntro = "礼包等级";
  int level = 0;
  std::string priceIntro = "礼包赠品";
  // The panel lists the entries in this order and does not add up entries of the same type.
  std::vector<VipSinglePackItem> list_price;
  DESCRIBED(VipSinglePackPredefine)
};

struct VipPackPredefineData : DataAsset {
  std::vector<std::shared_ptr<VipSinglePackPredefine>> packs;
  DESCRIBED(VipPackPredefineData)
};
