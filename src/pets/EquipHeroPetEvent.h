/*
 * Declares the two equip events and the data type they return.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace QelPet {

// Declared early because the alias inside EquipHeroPetEvent needs the name.
struct EquipHeroPetEvent_ServerData;

struct EquipHeroPetEvent : ZVSnsEvent {
  using ServerData = EquipHeroPetEvent_ServerData;
  DESCRIBED(EquipHeroPetEvent)
};

struct EquipHeroPetEvent_ServerData {
  DESCRIBED(EquipHeroPetEvent_ServerData)
};

struct EquipMasterPetEvent : ZVSnsEvent {
  DESCRIBED(EquipMasterPetEvent)
};

}  // namespace QelPet
