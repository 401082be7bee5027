/*
 * Describes the dungeon progress records and the access to them. SetSingleDungeonData and
 * PetDungeonData have six fields in common, from last_recover_time to buy_raid_cost; the first
 * adds level_data, the second single_map_open_status and challenge_data.
 */
#include "pets/PetDungeonData.h"

namespace QelPet {

DESCRIBE(SinglePetDungeonData) { FIELDS(id, enter_times, star, time_stamp); }

void SinglePetDungeonData::CopyProperties(const SinglePetDungeonData& /*dt*/) { NOT_BUILT(); }

DESCRIBE(PetSingleMapOpenStatus) {
  FIELDS(isSwitchEnabled, isUnlockBefore, isLevelUnlocked, isDropItem, itemCount, canUnlock, code,
         msg);
}

DESCRIBE(SetSingleDungeonData) {
  FIELDS(last_recover_time, energy_num, buy_energy_cost, buy_energy_times, raid_num, buy_raid_cost,
         level_data);
}

DESCRIBE(PetDungeonData) {
  FIELDS(last_recover_time, energy_num, buy_energy_cost, buy_energy_times, raid_num, buy_raid_cost,
         single_map_open_status, challenge_data);
}

// level_data has no field of the same name in PetDungeonData, so the reply cannot be carried over
// by matching names alone.
void PetDungeonData::CopyProperties(const SetSingleDungeonData& /*reply*/) { NOT_BUILT(); }

void PetDungeonData::SetDungeonData(const std::shared_ptr<SinglePetDungeonData>& /*record*/) {
  NOT_BUILT();
}

// A shared_ptr can express that no record exists for an id, so test the result before use.
std::shared_ptr<SinglePetDungeonData> PetDungeonData::GetDungeonData(
    const std::string& /*id*/) const {
  NOT_BUILT();
}

}  // namespace QelPet
