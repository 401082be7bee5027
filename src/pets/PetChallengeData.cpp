/*
 * Defines the challenge and raid events with the data they return. Each event's SetData takes a
 * challenge id, and Data returns either PetChallengeData itself or a type that extends it, so code
 * that reads the common fields can serve all six events.
 */
#include "pets/PetChallengeData.h"

namespace QelPet {

DESCRIBE(PetAwardItem) { FIELDS(bag_souls, ui_items); }

DESCRIBE(PetChallengeData) {
  FIELDS(code, items, star, challenge_data, message, single_map_open_status);
}

// Adds singleChallengeData beside the inherited challenge_data; they are separate fields.
DESCRIBE(PetBuyEnergyEvent::BuyEnergyServerData, PetChallengeData) {
  FIELDS(singleChallengeData, res);
}

DESCRIBE(PetBuyEnergyEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PetBuyEnergyEvent::SetData(const std::string& /*challengeId*/) { NOT_BUILT(); }

std::shared_ptr<PetBuyEnergyEvent::BuyEnergyServerData> PetBuyEnergyEvent::Data() { NOT_BUILT(); }

// Extends the common data with res alone.
DESCRIBE(PetBuyRaidDungeonEvent::BuyRainServerData, PetChallengeData) { FIELDS(res); }

DESCRIBE(PetBuyRaidDungeonEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PetBuyRaidDungeonEvent::SetData(const std::string& /*challengeId*/) { NOT_BUILT(); }

std::shared_ptr<PetBuyRaidDungeonEvent::BuyRainServerData> PetBuyRaidDungeonEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(PetBuyRaidNumEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PetBuyRaidNumEvent::SetData(const std::string& /*challengeId*/) { NOT_BUILT(); }

// Returns the common type, with no res field, unlike the two purchases above.
std::shared_ptr<PetChallengeData> PetBuyRaidNumEvent::Data() { NOT_BUILT(); }

DESCRIBE(PetRaidDungeonEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PetRaidDungeonEvent::SetData(const std::string& /*challengeId*/) { NOT_BUILT(); }

std::shared_ptr<PetChallengeData> PetRaidDungeonEvent::Data() { NOT_BUILT(); }

DESCRIBE(PetSetChallengeLevelDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The only SetData here that also needs a star count.
void PetSetChallengeLevelDataEvent::SetData(const std::string& /*challengeId*/, int /*star*/) {
  NOT_BUILT();
}

std::shared_ptr<PetChallengeData> PetSetChallengeLevelDataEvent::Data() { NOT_BUILT(); }

DESCRIBE(PetSetRaidDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PetSetRaidDataEvent::SetData(const std::string& /*challengeId*/) { NOT_BUILT(); }

std::shared_ptr<PetChallengeData> PetSetRaidDataEvent::Data() { NOT_BUILT(); }

}  // namespace QelPet
