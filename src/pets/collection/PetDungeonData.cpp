/*
 * Keeps the player's dungeon state and merges replies into it. A SetSingleDungeonData overwrites
 * the energy and raid counters, and its stage record, if there is one, goes through SetDungeonData
 * into challenge_data. The map's open status is left as it was.
 */
#include "pets/collection/PetDungeonData.h"

#include "config/core/Rows.h"

namespace QelPet {

DESCRIBE(SinglePetDungeonData) { FIELDS(id, enter_times, star, time_stamp); }

// With 3 stars held, a record with 1 leaves 3, while times and stamp are simply replaced. The id
// is not copied, as the caller matched it.
void SinglePetDungeonData::CopyProperties(const SinglePetDungeonData& dt) {
  enter_times = dt.enter_times;
  time_stamp = dt.time_stamp;
  star = std::max(star, dt.star);
}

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

void PetDungeonData::CopyProperties(const SetSingleDungeonData& reply) {
  last_recover_time = reply.last_recover_time;
  energy_num = reply.energy_num;
  buy_energy_cost = reply.buy_energy_cost;
  buy_energy_times = reply.buy_energy_times;
  raid_num = reply.raid_num;
  buy_raid_cost = reply.buy_raid_cost;
  if (reply.level_data) SetDungeonData(reply.level_data);
}

void PetDungeonData::SetDungeonData(const std::shared_ptr<SinglePetDungeonData>& record) {
  if (const auto held = GetDungeonData(record->id)) {
    held->CopyProperties(*record);
  } else {
    // The record itself is stored, not a copy, so its other holders share it.
    challenge_data.push_back(record);
  }
}

std::shared_ptr<SinglePetDungeonData> PetDungeonData::GetDungeonData(const std::string& id) const {
  return Conf::FirstRow(challenge_data, &SinglePetDungeonData::id, id);
}

}  // namespace QelPet
