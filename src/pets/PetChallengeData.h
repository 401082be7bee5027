/*
 * Pairs event types built on ZVSnsEvent with the reply types they name. The replies are separate
 * structs sharing the polymorphic base PetChallengeData, so code written against that base can
 * accept either of them.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace QelPet {

// The events below alias these two types before they are defined. An alias needs only the
// declaration, but creating or reading a reply needs the full definition.
struct PetBuyEnergyEvent_BuyEnergyServerData;
struct PetBuyRaidDungeonEvent_BuyRainServerData;

struct PetAwardItem {
  DESCRIBED(PetAwardItem)
};

struct PetBuyEnergyEvent : ZVSnsEvent {
  using BuyEnergyServerData = PetBuyEnergyEvent_BuyEnergyServerData;
  DESCRIBED(PetBuyEnergyEvent)
};

struct PetChallengeData {
  // Makes it valid to destroy a derived reply through a PetChallengeData pointer; with a
  // non-virtual destructor that would be undefined behaviour.
  virtual ~PetChallengeData() = default;
  DESCRIBED(PetChallengeData)
};

// Has to come after PetChallengeData, since a base class must be complete at this point.
struct PetBuyEnergyEvent_BuyEnergyServerData : PetChallengeData {
  DESCRIBED(PetBuyEnergyEvent_BuyEnergyServerData)
};

struct PetBuyRaidDungeonEvent : ZVSnsEvent {
  using BuyRainServerData = PetBuyRaidDungeonEvent_BuyRainServerData;
  DESCRIBED(PetBuyRaidDungeonEvent)
};

struct PetBuyRaidDungeonEvent_BuyRainServerData : PetChallengeData {
  DESCRIBED(PetBuyRaidDungeonEvent_BuyRainServerData)
};

struct PetBuyRaidNumEvent : ZVSnsEvent {
  DESCRIBED(PetBuyRaidNumEvent)
};

struct PetRaidDungeonEvent : ZVSnsEvent {
  DESCRIBED(PetRaidDungeonEvent)
};

struct PetSetChallengeLevelDataEvent : ZVSnsEvent {
  DESCRIBED(PetSetChallengeLevelDataEvent)
};

struct PetSetRaidDataEvent : ZVSnsEvent {
  DESCRIBED(PetSetRaidDataEvent)
};

}  // namespace QelPet
