/*
 * Registers pet coins and pet souls as inventory items; only souls carry a config row and a
 * property text.
 */
#include "pets/PetSoul.h"

namespace QelPet {

DESCRIBE(PetCoin, Inv::Item) {}

DESCRIBE(PetSoul, Inv::Item) {}

// Getter and setter share the name ItCf and are told apart by their arguments.
std::shared_ptr<ItemConfig> PetSoul::ItCf() const { NOT_BUILT(); }

void PetSoul::ItCf(const std::shared_ptr<ItemConfig>& /*row*/) { NOT_BUILT(); }

std::string PetSoul::PropertyDesc(const std::string& /*spProp*/,
                                  const std::string& /*spLine*/) const {
  NOT_BUILT();
}

}  // namespace QelPet
