/*
 * Declares four sibling fetch events on ZVSnsEvent. Three nest their own ServerData, while
 * GetUserPetsEvent uses the free-standing UserPets, which lists no code field in its description.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace QelPet {

struct GetPetItemsEvent : ZVSnsEvent {
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(GetPetItemsEvent)
};

struct GetPetSoulsEvent : ZVSnsEvent {
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(GetPetSoulsEvent)
};

struct GetPetsEquipListEvent : ZVSnsEvent {
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(GetPetsEquipListEvent)
};

struct GetUserPetsEvent : ZVSnsEvent {
  DESCRIBED(GetUserPetsEvent)
};

struct UserPets {
  DESCRIBED(UserPets)
};

}  // namespace QelPet
