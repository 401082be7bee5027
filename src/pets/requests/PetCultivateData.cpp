/*
 * Builds the requests that make a pet grow and reads the reply they share. A caller fills a
 * request with SetData, which stores the arguments under the server's keys, and takes a
 * PetCultivateData from Data once the reply is there. Souls travel as a JSON list that listOf gets
 * from the reflector. Six of the requests pass their own mData to recordOnce;
 * UpgradeMoshenStarEvent has no such member and returns its record by value.
 */
#include "pets/requests/PetCultivateData.h"

#include "net/requests/Reply.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetSoul.h"

namespace QelPet {

// The element type is deduced from the vector, so one helper serves all the soul lists here;
// static keeps it local to this source file.
template <class T>
static JsonList listOf(const std::vector<std::shared_ptr<T>>& records) {
  return VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(records);
}

// These are the names of the struct's members, so a field added to the struct has to be listed
// here too before reflection can see it.
DESCRIBE(PetCultivateData) { FIELDS(code, items, is_success, pet, res, message); }

DESCRIBE(PetCompoundEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PetCompoundEvent::SetData(const std::string& pet_id,
                               const std::vector<std::shared_ptr<Inv::Item>>& souls) {
  addJsonData("pet_id", pet_id);
  addJsonData("used_items", listOf(souls));
}

// The result is a reference, so copy the pointer if the record must outlive the event.
const std::shared_ptr<PetCultivateData>& PetCompoundEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(SendPetEvolutionEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPetEvolutionEvent::SetData(const std::string& pet_id) { addJsonData("pet_id", pet_id); }

const std::shared_ptr<PetCultivateData>& SendPetEvolutionEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(SendPetUpLevelEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPetUpLevelEvent::SetData(const std::string& pet_id,
                                  const std::vector<std::shared_ptr<Inv::Item>>& souls, int exp) {
  addJsonData("pet_id", pet_id);
  addJsonData("used_items", listOf(souls));
  // The amount goes out as the caller gives it and is not worked out from the souls: with exp 120,
  // add_exp is 120 whatever the list holds.
  addJsonData("add_exp", exp);
}

const std::shared_ptr<PetCultivateData>& SendPetUpLevelEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(SendPetUpMagicEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPetUpMagicEvent::SetData(const std::string& pet_id, const std::string& magic_id,
                                  const std::vector<std::shared_ptr<Inv::Item>>& souls) {
  addJsonData("pet_id", pet_id);
  addJsonData("magic_id", magic_id);
  addJsonData("used_items", listOf(souls));
}

const std::shared_ptr<PetCultivateData>& SendPetUpMagicEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(SendPetUpMoshenLevelEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPetUpMoshenLevelEvent::SetData(const std::string& pet_id,
                                        const std::vector<std::shared_ptr<Inv::Item>>& souls) {
  addJsonData("pet_id", pet_id);
  addJsonData("used_items", listOf(souls));
}

const std::shared_ptr<PetCultivateData>& SendPetUpMoshenLevelEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(SendPetUpStarEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPetUpStarEvent::SetData(const std::string& pet_id,
                                 const std::vector<std::shared_ptr<Inv::Item>>& souls) {
  addJsonData("pet_id", pet_id);
  addJsonData("used_items", listOf(souls));
}

const std::shared_ptr<PetCultivateData>& SendPetUpStarEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(UpgradeMoshenStarEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The pointer must not be null. Only the pet's id goes into the request.
void UpgradeMoshenStarEvent::SetData(const std::shared_ptr<PetItem>& it) {
  addJsonData("pet_id", it->pet_id);
}

std::shared_ptr<PetCultivateData> UpgradeMoshenStarEvent::Data() {
  return recordOf<PetCultivateData>(RecvData());
}

}  // namespace QelPet
