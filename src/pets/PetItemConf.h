/*
 * Declares pet configuration rows. Three of them derive from ItemConfig and can be used where an
 * ItemConfig is expected; the other three stand alone.
 */
#pragma once

#include "inventory/ItemConfig.h"

namespace QelPet {

struct CsvPetItem {
  DESCRIBED(CsvPetItem)
};

struct CsvPetSoul {
  DESCRIBED(CsvPetSoul)
};

struct PetCoinConf : ItemConfig {
  DESCRIBED(PetCoinConf)
};

struct PetItemConf : ItemConfig {
  DESCRIBED(PetItemConf)
};

struct PetItemUpgradeConf {
  DESCRIBED(PetItemUpgradeConf)
};

struct PetSoulConf : ItemConfig {
  // A scoped enum does not convert to int implicitly, so passing a kind to an int parameter needs
  // a cast.
  enum class SoulSk : int { None = 0, Chip = 1, Essence = 2, Manna = 3, Holy = 4 };
  DESCRIBED(PetSoulConf)
};

}  // namespace QelPet
