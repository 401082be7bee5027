#include "config/pets/PetRepressConfManager.h"

namespace Conf {

DESCRIBE(AttackExtraUpConf) {
  FIELDS(level, hp_self_val, hp_other_val, cd_self_val, cd_other_val, hp_self_val_boss,
         hp_other_val_boss, hero_attack_interval);
}

int AttackExtraUpConf::AtkHpVal() const { NOT_BUILT(); }

float AttackExtraUpConf::AtkCdVal() const { NOT_BUILT(); }

DESCRIBE(AttackExtraConf) { FIELDS(pet_id, upgrade_cfgs); }

std::shared_ptr<AttackExtraUpConf> AttackExtraConf::GetUpConf(int /*level*/) const { NOT_BUILT(); }

DESCRIBE(PetRepressConfManager, Conf::AConf) {
  FIELDS(cnf_client_pet_lvrepress, cnf_client_pet_jobrepress, cnf_client_pet_magrepress,
         cnf_client_pet_attack_extras);
}

void PetRepressConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<RepressLevelConf> PetRepressConfManager::GetRepressConf(int /*repress_lv*/) {
  NOT_BUILT();
}

int PetRepressConfManager::GetJobRepressLevel(PetProfessionType /*sender*/,
                                              PetProfessionType /*recver*/) {
  NOT_BUILT();
}

int PetRepressConfManager::GetJobRepressRate(int /*jLv*/) { NOT_BUILT(); }

Rows<MagRepressConf> PetRepressConfManager::Magics(const std::string& /*pet_id*/) { NOT_BUILT(); }

std::shared_ptr<MagRepressConf> PetRepressConfManager::GetMagRerepessConf(
    const std::string& /*pet_id*/, const std::string& /*magic_id*/) {
  NOT_BUILT();
}

std::shared_ptr<AttackExtraConf> PetRepressConfManager::GetAttackExtraConf(
    const std::string& /*pet_id*/) {
  NOT_BUILT();
}

}  // namespace Conf
