// Gives a pet to a hero, or makes pets those whose skills the player uses.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace QelPet {

struct EquipPet;

struct EquipHeroPetEvent_ServerData {
  int code = 0;
  std::vector<std::shared_ptr<EquipPet>> pet_equip_list;
  std::shared_ptr<EquipPet> modifyPet;  // set here, not by the backend
  DESCRIBED(EquipHeroPetEvent_ServerData)
};

class EquipHeroPetEvent : public ZVSnsEvent {
 public:
  using ServerData = EquipHeroPetEvent_ServerData;

  void SetData(const std::string& pet_id, int hero_id);
  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "pet.equipPet";
  DESCRIBED(EquipHeroPetEvent)
};

class EquipMasterPetEvent : public ZVSnsEvent {
 public:
  void SetData(const std::vector<std::shared_ptr<EquipPet>>& mainLst,
               const std::shared_ptr<EquipPet>& mdPet);
  std::shared_ptr<EquipHeroPetEvent_ServerData> Data();

 private:
  static constexpr const char* api_name = "pet.setPetMasterList";

  std::shared_ptr<EquipPet> mModifyPet;
  DESCRIBED(EquipMasterPetEvent)
};

}  // namespace QelPet
