/*
 * Keeps the state of a raid between replies, finds the stage the union stands at and merges a
 * newer reply into what is known. The season brings the table of stages and the union brings the
 * level, so CurRaidConf needs both and gives null if either is missing.
 */
#include "pets/requests/ServerPetRaidModel.h"

#include "config/core/Rows.h"
#include "config/pets/PetRaidConf.h"
#include "inventory/items/Item.h"

namespace QelPet {

DESCRIBE(PetRaidPlayerModel) {
  FIELDS(union_id, attack_level, attack_damage, attack_boss, is_begin, is_ended, is_kill, category,
         update_ts, is_disabled);
}

DESCRIBE(PetRaidSeasonModel) {
  FIELDS(season_id, season_begin_time, season_end_time, season_battle_list, category, update_ts);
}

DESCRIBE(PetRaidUnionModel) {
  FIELDS(union_id, season_index, current_level, remain_hp, total_hp, uid, category, update_ts);
}

DESCRIBE(ServerPetRaidModel, QuvData::BaseServerData) {
  FIELDS(season, union_, player, cmdTime, pet_soul, res, ui_items);
}

// Points into the season itself, so the result must not be kept across CopyNewProperties, which
// may replace that season.
const std::vector<std::shared_ptr<Conf::PetRaidConf>>* ServerPetRaidModel::AllRaidConfs() const {
  return season ? &season->season_battle_list : nullptr;
}

std::shared_ptr<Conf::PetRaidConf> ServerPetRaidModel::CurRaidConf() const {
  if (!union_ || !season) return nullptr;
  return Conf::FirstRow(season->season_battle_list, &Conf::PetRaidConf::level,
                        union_->current_level);
}

void ServerPetRaidModel::CopyNewProperties(const ServerPetRaidModel& newer) {
  code = newer.code;
  msg = newer.msg;
  // A part that is null in the newer reply keeps its old value. The lists and res below are taken
  // as they come, so an empty pet_soul clears the old one.
  if (newer.season) season = newer.season;
  if (newer.union_) union_ = newer.union_;
  if (newer.player) player = newer.player;
  pet_soul = newer.pet_soul;
  ui_items = newer.ui_items;
  res = newer.res;
}

}  // namespace QelPet
