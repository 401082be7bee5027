#include "pets/PetUidGenerator.h"

namespace QelPet {

DESCRIBE(PetUidGenerator) {}

int PetUidGenerator::GetPetUid(bool /*friendly*/, int /*oid*/, bool /*bfollow*/) { NOT_BUILT(); }

void PetUidGenerator::Reset() { NOT_BUILT(); }

int PetUidGenerator::GetLegacyUid(bool /*friendly*/, int /*oid*/) const { NOT_BUILT(); }

void PetUidGenerator::InitDicts() { NOT_BUILT(); }

}  // namespace QelPet
