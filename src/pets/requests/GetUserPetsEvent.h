// Lists of pets, souls and pets with heroes.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace QelPet {

// These are held only through shared_ptr here, so declarations are enough; code that looks inside
// a record has to include its header.
struct EquipPet;
struct PetData;
struct PetItem;
struct PetSoul;

// Has no code, unlike the ServerData records below, so a handler has only the uid and the list to
// go by.
struct UserPets {
  std::string uid;
  std::vector<std::shared_ptr<PetData>> pets;
  DESCRIBED(UserPets)
};

class GetUserPetsEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& uid);
  std::shared_ptr<UserPets> Data();

 private:
  static constexpr const char* api_name = "api.getuserpets";
  DESCRIBED(GetUserPetsEvent)
};

class GetPetItemsEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    int code = 0;
    std::vector<std::shared_ptr<PetItem>> pet_list;
    DESCRIBED(ServerData)
  };

  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "pet.getPets";
  DESCRIBED(GetPetItemsEvent)
};

class GetPetSoulsEvent : public ZVSnsEvent {
 public:
  // The souls come as item_list, not under a name of their own. The member has to keep the name
  // that the field table in the source file lists.
  struct ServerData {
    int code = 0;
    std::vector<std::shared_ptr<PetSoul>> item_list;
    DESCRIBED(ServerData)
  };

  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "pet.getSouls";
  DESCRIBED(GetPetSoulsEvent)
};

class GetPetsEquipListEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    // Stays 0 in a record that nothing has filled, so 0 alone does not prove that a reply was
    // read.
    int code = 0;
    std::vector<std::shared_ptr<EquipPet>> pet_equip_list;
    DESCRIBED(ServerData)
  };

  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "pet.getPetEquipList";
  DESCRIBED(GetPetsEquipListEvent)
};

}  // namespace QelPet
