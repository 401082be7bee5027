#include "config/pets/PetConfManager.h"

namespace Conf {

DESCRIBE(PetConfManager, Conf::AConf) {
  FIELDS(cnf_client_pets, cnf_client_pet_moshen, cnf_client_pet_skills,
         cnf_client_pet_skill_restricts, cnf_client_pet_dungeons, cnf_client_pet_dungeon_extras);
}

void PetConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<PetConf> PetConfManager::GetConf(const std::string& /*pet_id*/, bool /*isBoss*/) {
  NOT_BUILT();
}

std::shared_ptr<PetConf> PetConfManager::GetConf(int /*iid*/, bool /*isBoss*/) { NOT_BUILT(); }

std::shared_ptr<PetMoshenConf> PetConfManager::GetMoshenConf(const std::string& /*pet_id*/) {
  NOT_BUILT();
}

std::shared_ptr<PetSkillConf> PetConfManager::GetSkillConf(const std::string& /*sid*/,
                                                           bool /*isBoss*/) {
  NOT_BUILT();
}

std::shared_ptr<PetSkillConf> PetConfManager::GetSkillConf(const Rows<PetSkillConf>& /*srcLst*/,
                                                           const std::string& /*sid*/,
                                                           bool /*isBoss*/) {
  NOT_BUILT();
}

std::shared_ptr<PetSkillRestrictConf> PetConfManager::GetSkillRestrictConf(
    const std::string& /*skill_id*/) {
  NOT_BUILT();
}

const Rows<PetDungeonConf>& PetConfManager::Maps() { NOT_BUILT(); }

std::shared_ptr<PetDungeonConf> PetConfManager::FirstDungeon() { NOT_BUILT(); }

std::shared_ptr<PetDungeonConf> PetConfManager::GetDungeonConf(
    const std::string& /*challenge_id*/) {
  NOT_BUILT();
}

const Rows<PetStageConf>& PetConfManager::Stages() { NOT_BUILT(); }

std::shared_ptr<PetStageConf> PetConfManager::GetStage(const std::string& /*stage_id*/) {
  NOT_BUILT();
}

const Rows<PetStageConf>& PetConfManager::LegacyStages() { NOT_BUILT(); }

std::shared_ptr<PetDungeonExtraConf> PetConfManager::GetDungeonExtraConf(
    const std::string& /*cid*/) {
  NOT_BUILT();
}

Value PetConfManager::CheckKeyVal(const JsonMap& /*row*/, const ValueType& /*type*/,
                                  const std::string& /*key*/) {
  NOT_BUILT();
}

}  // namespace Conf
