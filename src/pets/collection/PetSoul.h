// What pets are made of and grow by, and what pet battles pay.
#pragma once

#include "inventory/items/Item.h"

struct ItemConfig;

namespace QelPet {

struct PetCoin : Inv::Item {
  DESCRIBED(PetCoin)
};

struct PetSoul : Inv::Item {
  using Inv::Item::ItCf;
  std::shared_ptr<ItemConfig> ItCf() const override;
  std::string PropertyDesc(const std::string& spProp, const std::string& spLine) const override;

 private:
  mutable std::shared_ptr<ItemConfig> mSoulCfg;
  DESCRIBED(PetSoul)
};

}  // namespace QelPet
