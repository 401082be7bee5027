/*
 * Answers how one pet's attack is weighed against another by level, profession and magic, and what
 * attacking gives back. ParseServerConf fills the four tables, and the lookups search them.
 * Professions take two steps on one table: GetJobRepressLevel gives the direction from its Job
 * rows, and GetJobRepressRate finds the rate for it in the Data rows.
 */
#include "config/pets/PetRepressConfManager.h"

#include "config/core/TableFile.h"
#include "config/units/JobRepressConf.h"
#include "config/units/MagRepressConf.h"

namespace Conf {

DESCRIBE(AttackExtraUpConf) {
  FIELDS(level, hp_self_val, hp_other_val, cd_self_val, cd_other_val, hp_self_val_boss,
         hp_other_val_boss, hero_attack_interval);
}

// Not below zero: 0 and 30 give 30, while 0 and -5 give 0. When both are positive, its own value
// wins and the other is ignored.
int AttackExtraUpConf::AtkHpVal() const {
  return hp_self_val > 0 ? hp_self_val : std::max(hp_other_val, 0);
}

// The same choice in seconds; the literal is a float because std::max wants both arguments of one
// type.
float AttackExtraUpConf::AtkCdVal() const {
  return cd_self_val > 0 ? cd_self_val : std::max(cd_other_val, 0.0f);
}

DESCRIBE(AttackExtraConf) { FIELDS(pet_id, upgrade_cfgs); }

std::shared_ptr<AttackExtraUpConf> AttackExtraConf::GetUpConf(int level) const {
  return RowOrFirst(upgrade_cfgs, &AttackExtraUpConf::level, level);
}

DESCRIBE(PetRepressConfManager, Conf::AConf) {
  FIELDS(cnf_client_pet_lvrepress, cnf_client_pet_jobrepress, cnf_client_pet_magrepress,
         cnf_client_pet_attack_extras);
}

void PetRepressConfManager::ParseServerConf(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  ReadRowsIfThere(tables, "cnf_client_pet_lvrepress", cnf_client_pet_lvrepress);
  ReadRowsIfThere(tables, "cnf_client_pet_jobrepress", cnf_client_pet_jobrepress);
  MergeRowsIfThere<MagRepressUpgradeConf>(tables, "cnf_client_pet_magrepress",
                                          cnf_client_pet_magrepress, {"pet_id", "magic_id"});
  MergeRowsIfThere<AttackExtraUpConf>(tables, "cnf_client_pet_attack_extras",
                                      cnf_client_pet_attack_extras, {"pet_id"});
}

// Takes the highest threshold that is not above the given level, whatever the order of the rows.
// With rows 5, 10 and 20, level 12 finds 10, and level 3 finds nothing and gives null. The
// comparison starts from 0, so a row at 0 or below is not chosen.
std::shared_ptr<RepressLevelConf> PetRepressConfManager::GetRepressConf(int repress_lv) {
  std::shared_ptr<RepressLevelConf> found;
  for (const std::shared_ptr<RepressLevelConf>& row : cnf_client_pet_lvrepress) {
    if (row->repress_lv <= repress_lv && row->repress_lv > (found ? found->repress_lv : 0))
      found = row;
  }
  return found;
}

// The first Job row that links the two professions decides, read in either direction. 0 means that
// no row links them.
int PetRepressConfManager::GetJobRepressLevel(PetProfessionType sender, PetProfessionType recver) {
  for (const std::shared_ptr<JobRepressConf>& row : cnf_client_pet_jobrepress) {
    if (row->category != RepressCategory::Job) continue;
    if (row->benefit == sender && row->hurt == recver) return 1;
    if (row->hurt == sender && row->benefit == recver) return -1;
  }
  return 0;
}

// Only the size of jLv counts, so 1 and -1 find the same rate, and the caller has to keep the
// sign. Without a matching row the rate is 0.
int PetRepressConfManager::GetJobRepressRate(int jLv) {
  for (const std::shared_ptr<JobRepressConf>& row : cnf_client_pet_jobrepress) {
    if (row->category == RepressCategory::Data && row->level == std::abs(jLv)) return row->rate;
  }
  return 0;
}

// A new list that shares its rows with the table; empty for a pet without magics.
Rows<MagRepressConf> PetRepressConfManager::Magics(const std::string& pet_id) {
  Rows<MagRepressConf> magics;
  for (const std::shared_ptr<MagRepressConf>& row : cnf_client_pet_magrepress) {
    if (row->pet_id == pet_id) magics.push_back(row);
  }
  return magics;
}

// Narrows to the pet first, as magic_id alone does not identify a row.
std::shared_ptr<MagRepressConf> PetRepressConfManager::GetMagRerepessConf(
    const std::string& pet_id, const std::string& magic_id) {
  return FirstRow(Magics(pet_id), &MagRepressConf::magic_id, magic_id);
}

std::shared_ptr<AttackExtraConf> PetRepressConfManager::GetAttackExtraConf(
    const std::string& pet_id) {
  return Find<&AttackExtraConf::pet_id>(cnf_client_pet_attack_extras, pet_id);
}

}  // namespace Conf
