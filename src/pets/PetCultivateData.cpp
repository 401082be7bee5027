/*
 * Describes one reply record and the seven events that yield it. Each event pairs SetData, which
 * takes the request arguments, with Data, which gives access to a PetCultivateData. Because the
 * events share that one reply type, a change to its fields affects all of them.
 */
#include "pets/PetCultivateData.h"

namespace QelPet {

// code and is_success are separate entries, so a reader of this record has two status values to
// consider, with message beside them.
DESCRIBE(PetCultivateData) { FIELDS(code, items, is_success, pet, res, message); }

// api_name is listed as a constant, here and in the events below, which keeps it apart from
// per-record data such as the fields of PetCultivateData.
DESCRIBE(PetCompoundEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The const reference protects the vector, not the items: its elements are shared pointers to
// mutable Inv::Item objects.
void PetCompoundEvent::SetData(const std::string& /*pet_id*/,
                               const std::vector<std::shared_ptr<Inv::Item>>& /*souls*/) {
  NOT_BUILT();
}

// Returns a reference to a shared_ptr. Copy the pointer if the reply must outlive the storage it
// refers to.
const std::shared_ptr<PetCultivateData>& PetCompoundEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendPetEvolutionEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Takes just the pet id; unlike the compound and upgrade events with a souls list, there is no
// material argument.
void SendPetEvolutionEvent::SetData(const std::string& /*pet_id*/) { NOT_BUILT(); }

const std::shared_ptr<PetCultivateData>& SendPetEvolutionEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendPetUpLevelEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// exp travels as a separate number next to the souls, so the caller has to keep the two
// consistent.
void SendPetUpLevelEvent::SetData(const std::string& /*pet_id*/,
                                  const std::vector<std::shared_ptr<Inv::Item>>& /*souls*/,
                                  int /*exp*/) {
  NOT_BUILT();
}

const std::shared_ptr<PetCultivateData>& SendPetUpLevelEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendPetUpMagicEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// pet_id and magic_id have the same type, so swapping them still compiles. Keep the pet first.
void SendPetUpMagicEvent::SetData(const std::string& /*pet_id*/, const std::string& /*magic_id*/,
                                  const std::vector<std::shared_ptr<Inv::Item>>& /*souls*/) {
  NOT_BUILT();
}

const std::shared_ptr<PetCultivateData>& SendPetUpMagicEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendPetUpMoshenLevelEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPetUpMoshenLevelEvent::SetData(const std::string& /*pet_id*/,
                                        const std::vector<std::shared_ptr<Inv::Item>>& /*souls*/) {
  NOT_BUILT();
}

const std::shared_ptr<PetCultivateData>& SendPetUpMoshenLevelEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendPetUpStarEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPetUpStarEvent::SetData(const std::string& /*pet_id*/,
                                 const std::vector<std::shared_ptr<Inv::Item>>& /*souls*/) {
  NOT_BUILT();
}

const std::shared_ptr<PetCultivateData>& SendPetUpStarEvent::Data() { NOT_BUILT(); }

DESCRIBE(UpgradeMoshenStarEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Takes a whole PetItem, where the other six events take a pet id string.
void UpgradeMoshenStarEvent::SetData(const std::shared_ptr<PetItem>& /*it*/) { NOT_BUILT(); }

// Returns by value, unlike the other six events, so the caller gets its own share of the reply and
// does not depend on the lifetime of a referenced pointer.
std::shared_ptr<PetCultivateData> UpgradeMoshenStarEvent::Data() { NOT_BUILT(); }

}  // namespace QelPet
