// What crafting takes and gives: items of the bag on one side, resources on the other.
#pragma once

#include "game/player/Resource.h"

struct BenefitConfig;
namespace Inv {
struct Item;
}

struct RequiredConfig {
  using ItemList = std::vector<std::shared_ptr<Inv::Item>>;

  std::string name;
  std::string item_code;
  int level = 0;
  int number = 1;

  const ItemList& LeftRefs() const { return mLeftRefs; }  // items of the bag that can pay for it
  // Looks for them anew, without the item of that guid; also among those that have been improved.
  const ItemList& SetBagItems(const std::string& guid, bool includeUpgrade);
  const ItemList& SetIncludeUpgradeBagItems(const std::string& guid) {
    return SetBagItems(guid, true);
  }
  const ItemList& SetExcludeUpgradeBagItems(const std::string& guid) {
    return SetBagItems(guid, false);
  }

 private:
  ItemList mLeftRefs;
  DESCRIBED(RequiredConfig)
};

struct Resouce_BreakdownConfig {
  Resource resouce_type = RESOURCE_Gold;
  int number = 0;
  DESCRIBED(Resouce_BreakdownConfig)
};

struct EquipmentPredefinedData {
  std::string name = "1";
  int requiredGold = 0, requiredIron = 0;
  float rate = 1;
  std::vector<std::shared_ptr<RequiredConfig>> requirements;
  std::vector<std::shared_ptr<BenefitConfig>> benefits;
  DESCRIBED(EquipmentPredefinedData)
};
