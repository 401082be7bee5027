/*
 * Describes a record of picked pets with the single field pets, and defines the calls to add,
 * remove, find and check them by pet_id.
 */
#include "pet_modes/PickupEmModePets.h"

namespace QelPet {

DESCRIBE(PickupEmModePets) { FIELDS(pets); }

void PickupEmModePets::AddPet(const std::string& /*pet_id*/, int /*mode*/) { NOT_BUILT(); }

void PickupEmModePets::RemovePet(const std::string& /*pet_id*/) { NOT_BUILT(); }

std::shared_ptr<BattlePet> PickupEmModePets::GetPet(const std::string& /*pet_id*/) const {
  NOT_BUILT();
}

bool PickupEmModePets::HasPet(const Items* /*items*/, const std::string& /*pet_id*/) {
  NOT_BUILT();
}

void PickupEmModePets::ClearInvalidPets(int /*maxNum*/) { NOT_BUILT(); }

// Returns a reference, not a copy, so a caller must not keep it beyond the life of what it refers
// to.
const PickupEmModePets::Entries& PickupEmModePets::CheckBattlePets(const Items* /*items*/) {
  NOT_BUILT();
}

int PickupEmModePets::CurPickupNum(int /*maxNum*/) { NOT_BUILT(); }

void PickupEmModePets::SetBattlePets(const Items* /*items*/) { NOT_BUILT(); }

}  // namespace QelPet
