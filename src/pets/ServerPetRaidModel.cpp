/*
 * Describes the pet raid state: separate player, season and union records, and a server record
 * with a field for each of them. The three inner records have no base, and ServerPetRaidModel
 * builds on QuvData::BaseServerData. Method bodies consist of NOT_BUILT().
 */
#include "pets/ServerPetRaidModel.h"

namespace QelPet {

DESCRIBE(PetRaidPlayerModel) {
  FIELDS(union_id, attack_level, attack_damage, attack_boss, is_begin, is_ended, is_kill, category,
         update_ts, is_disabled);
}

DESCRIBE(PetRaidSeasonModel) {
  FIELDS(season_id, season_begin_time, season_end_time, season_battle_list, category, update_ts);
}

// category and update_ts appear in the player and season records as well, with no common base to
// hold them, so a change to either has to be made three times.
DESCRIBE(PetRaidUnionModel) {
  FIELDS(union_id, season_index, current_level, remain_hp, total_hp, uid, category, update_ts);
}

DESCRIBE(ServerPetRaidModel, QuvData::BaseServerData) {
  // The underscore in union_ is needed because union is a reserved word in C++ and cannot name a
  // member.
  FIELDS(season, union_, player, cmdTime, pet_soul, res, ui_items);
}

// Typed as a pointer to a const vector: the caller gets no copy and cannot add or remove entries
// through it.
const std::vector<std::shared_ptr<Conf::PetRaidConf>>* ServerPetRaidModel::AllRaidConfs() const {
  NOT_BUILT();
}

std::shared_ptr<Conf::PetRaidConf> ServerPetRaidModel::CurRaidConf() const { NOT_BUILT(); }

// The const reference means newer is only a source; this object is the one open to change.
void ServerPetRaidModel::CopyNewProperties(const ServerPetRaidModel& /*newer*/) { NOT_BUILT(); }

}  // namespace QelPet
