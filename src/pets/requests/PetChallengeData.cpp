/*
 * Carries the requests about stages of the pet dungeon: buying energy or sweeps, sweeping, and
 * reporting results. Each SetData puts the stage into the request as challenge_id and has to run
 * before the request is queued. The replies are all PetChallengeData or a record derived from it,
 * so the common part can be handled in one way.
 */
#include "pets/requests/PetChallengeData.h"

#include "inventory/items/Item.h"
#include "net/requests/Reply.h"
#include "pets/collection/PetDungeonData.h"

namespace QelPet {

DESCRIBE(PetAwardItem) { FIELDS(bag_souls, ui_items); }

DESCRIBE(PetChallengeData) {
  FIELDS(code, items, star, challenge_data, message, single_map_open_status);
}

// Names PetChallengeData as its base and lists only what it adds, so the common fields stay in one
// table.
DESCRIBE(PetBuyEnergyEvent::BuyEnergyServerData, PetChallengeData) {
  FIELDS(singleChallengeData, res);
}

DESCRIBE(PetBuyEnergyEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PetBuyEnergyEvent::SetData(const std::string& challengeId) {
  addJsonData("challenge_id", challengeId);
}

std::shared_ptr<PetBuyEnergyEvent::BuyEnergyServerData> PetBuyEnergyEvent::Data() {
  return recordOf<BuyEnergyServerData>(RecvData());
}

// Adds only the resources; unlike the reply to buying energy, it brings no PetDungeonData.
DESCRIBE(PetBuyRaidDungeonEvent::BuyRainServerData, PetChallengeData) { FIELDS(res); }

DESCRIBE(PetBuyRaidDungeonEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PetBuyRaidDungeonEvent::SetData(const std::string& challengeId) {
  addJsonData("challenge_id", challengeId);
}

std::shared_ptr<PetBuyRaidDungeonEvent::BuyRainServerData> PetBuyRaidDungeonEvent::Data() {
  return recordOf<BuyRainServerData>(RecvData());
}

DESCRIBE(PetBuyRaidNumEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PetBuyRaidNumEvent::SetData(const std::string& challengeId) {
  addJsonData("challenge_id", challengeId);
}

std::shared_ptr<PetChallengeData> PetBuyRaidNumEvent::Data() {
  return recordOf<PetChallengeData>(RecvData());
}

DESCRIBE(PetRaidDungeonEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PetRaidDungeonEvent::SetData(const std::string& challengeId) {
  addJsonData("challenge_id", challengeId);
}

std::shared_ptr<PetChallengeData> PetRaidDungeonEvent::Data() {
  return recordOf<PetChallengeData>(RecvData());
}

DESCRIBE(PetSetChallengeLevelDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The star goes into the request and also stays in mStar, so that a handler can ask Star() for
// what was sent, whatever star the reply holds.
void PetSetChallengeLevelDataEvent::SetData(const std::string& challengeId, int star) {
  mStar = star;
  addJsonData("challenge_id", challengeId);
  addJsonData("star", star);
}

std::shared_ptr<PetChallengeData> PetSetChallengeLevelDataEvent::Data() {
  return recordOf<PetChallengeData>(RecvData());
}

DESCRIBE(PetSetRaidDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PetSetRaidDataEvent::SetData(const std::string& challengeId) {
  addJsonData("challenge_id", challengeId);
}

std::shared_ptr<PetChallengeData> PetSetRaidDataEvent::Data() {
  return recordOf<PetChallengeData>(RecvData());
}

}  // namespace QelPet
