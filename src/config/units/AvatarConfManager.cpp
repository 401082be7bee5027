/*
 * Reads the troops and their training times from two tables of one message, and answers lookups by
 * troop id. Both lists are filled by ParseServerConf.
 */
#include "config/units/AvatarConfManager.h"

#include "config/core/TableFile.h"
#include "config/units/AvatarConf.h"

namespace Conf {

DESCRIBE(TrainingTimeConf) { FIELDS(avatar_id, barrack_num, training_time); }

DESCRIBE(AvatarConfManager, Conf::AConf) {
  FIELDS(cnf_client_avatars, cnf_client_avatar_training_times);
}

void AvatarConfManager::ParseServerConf(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  CopySrcDataToConfs(RowsOf(tables, "cnf_client_avatars"));
  cnf_client_avatar_training_times =
      ReadRows<TrainingTimeConf>(RowsOf(tables, "cnf_client_avatar_training_times"));
}

std::shared_ptr<AvatarConf> AvatarConfManager::GetConf(QELObjectID id) {
  return Find<&AvatarConf::id>(cnf_client_avatars, id);
}

// A troop whose highest level is 10 gives 9; an unknown id gives 0.
int AvatarConfManager::GetMaxLevel(QELObjectID id) {
  const std::shared_ptr<AvatarConf> kind = GetConf(id);
  return kind ? kind->upgradeData.highest() - 1 : 0;
}

// Both numbers must match exactly. Nothing is estimated between listed building counts, and the
// first of two equal rows wins.
int AvatarConfManager::GetTrainingTime(int avatar_id, int bkCnt) {
  for (const std::shared_ptr<TrainingTimeConf>& row : cnf_client_avatar_training_times) {
    if (row->avatar_id == avatar_id && row->barrack_num == bkCnt) return row->training_time;
  }
  return 0;
}

// The id column is the key that joins a troop's rows, so its levels gather in one AvatarConf.
void AvatarConfManager::CopySrcDataToConfs(const TableRows& rows) {
  CopyCombatDataToConfList<AvatarUpgradeConfig>(cnf_client_avatars, rows, {"id"},
                                                &AvatarConfManager::CheckEnumKeyVal);
}

}  // namespace Conf
