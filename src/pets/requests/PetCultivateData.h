// The requests that let pets grow: summon, levels, stars, magics, evolution. All have one reply.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/ZVSnsEvent.h"

namespace Inv {
// Declaring the type is enough here, because the header only names it inside shared_ptr; code that
// reads its members needs the full header.
struct Item;
}  // namespace Inv

namespace QelPet {

struct PetItem;
struct PetSoul;

// The reply record of all seven requests below. The numbers start at 0 and the pointer at null, so
// a fresh record has defined values before it is filled.
struct PetCultivateData {
  int code = 0;
  std::vector<std::shared_ptr<PetSoul>> items;  // souls, as they are now
  int is_success = 0;
  // Null until filled, so test it before use, apart from code and is_success.
  std::shared_ptr<PetItem> pet;
  // Held by value, unlike pet, which is why the full ServerResData header is included above.
  ServerResData res;
  std::string message;
  DESCRIBED(PetCultivateData)
};

class PetCompoundEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& pet_id, const std::vector<std::shared_ptr<Inv::Item>>& souls);
  const std::shared_ptr<PetCultivateData>& Data();

 private:
  // The source file lists this in CONSTANTS; a request class without that entry would not have its
  // name described.
  static constexpr const char* api_name = "pet.compound";
  // Belongs to the event and starts null; Data hands it to recordOnce together with the reply.
  std::shared_ptr<PetCultivateData> mData;
  DESCRIBED(PetCompoundEvent)
};

class SendPetEvolutionEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& pet_id);
  const std::shared_ptr<PetCultivateData>& Data();

 private:
  static constexpr const char* api_name = "pet.evolution";
  std::shared_ptr<PetCultivateData> mData;
  DESCRIBED(SendPetEvolutionEvent)
};

class SendPetUpLevelEvent : public ZVSnsEvent {
 public:
  // The souls and exp are independent arguments, so the caller has to keep them in step.
  void SetData(const std::string& pet_id, const std::vector<std::shared_ptr<Inv::Item>>& souls,
               int exp);
  const std::shared_ptr<PetCultivateData>& Data();

 private:
  static constexpr const char* api_name = "pet.upgradePetLevel";
  std::shared_ptr<PetCultivateData> mData;
  DESCRIBED(SendPetUpLevelEvent)
};

class SendPetUpMagicEvent : public ZVSnsEvent {
 public:
  // Both ids are plain strings, so the compiler cannot catch a swap: the pet comes first, then the
  // magic.
  void SetData(const std::string& pet_id, const std::string& magic_id,
               const std::vector<std::shared_ptr<Inv::Item>>& souls);
  const std::shared_ptr<PetCultivateData>& Data();

 private:
  static constexpr const char* api_name = "pet.upgradePetMagic";
  std::shared_ptr<PetCultivateData> mData;
  DESCRIBED(SendPetUpMagicEvent)
};

class SendPetUpMoshenLevelEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& pet_id, const std::vector<std::shared_ptr<Inv::Item>>& souls);
  const std::shared_ptr<PetCultivateData>& Data();

 private:
  static constexpr const char* api_name = "pet.upgradeMoshenLevel";
  std::shared_ptr<PetCultivateData> mData;
  DESCRIBED(SendPetUpMoshenLevelEvent)
};

class SendPetUpStarEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& pet_id, const std::vector<std::shared_ptr<Inv::Item>>& souls);
  const std::shared_ptr<PetCultivateData>& Data();

 private:
  static constexpr const char* api_name = "pet.upgradePetStar";
  std::shared_ptr<PetCultivateData> mData;
  DESCRIBED(SendPetUpStarEvent)
};

class UpgradeMoshenStarEvent : public ZVSnsEvent {
 public:
  void SetData(const std::shared_ptr<PetItem>& it);
  // Returned by value, as this class has no mData to refer to; the caller holds its own pointer.
  std::shared_ptr<PetCultivateData> Data();

 private:
  static constexpr const char* api_name = "pet.upgradeMoshenStar";
  DESCRIBED(UpgradeMoshenStarEvent)
};

}  // namespace QelPet
