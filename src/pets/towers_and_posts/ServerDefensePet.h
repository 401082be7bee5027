// Pets that guard buildings: put one there, take it away, buy off the waiting time.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

namespace QelPet {

struct DefensePet;

// The reply to both setting and removing a guard.
struct ServerDefensePet : QuvData::BaseServerData {
  std::vector<std::shared_ptr<DefensePet>> pet_defense_list;
  DESCRIBED(ServerDefensePet)
};

// The reply to clearing the waiting time: resource data comes along with the guard list.
struct ServerClearDefensePetCd : ServerDefensePet {
  ServerResData res;
  DESCRIBED(ServerClearDefensePetCd)
};

// Needs the pet and the building, and sends both under the same keys as the request that sets a
// guard; api_name tells the two apart.
class SendCancelDefensePetEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& pet_id, int build_id);
  std::shared_ptr<ServerDefensePet> Data();

 private:
  static constexpr const char* api_name = "pet.removeDefencePet";
  DESCRIBED(SendCancelDefensePetEvent)
};

// Goes by the building alone, and has its own reply type because of the resource data.
class SendClearDefensePetCdEvent : public ZVSnsEvent {
 public:
  void SetData(int build_id);
  std::shared_ptr<ServerClearDefensePetCd> Data();

 private:
  static constexpr const char* api_name = "pet.clearDefencePetCD";
  DESCRIBED(SendClearDefensePetCdEvent)
};

// The reply has the same type as that of a removal.
class SendSetDefensePetEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& pet_id, int build_id);
  std::shared_ptr<ServerDefensePet> Data();

 private:
  static constexpr const char* api_name = "pet.applyDefencePet";
  DESCRIBED(SendSetDefensePetEvent)
};

}  // namespace QelPet
