#include "config/pets/PetBuffConfManager.h"

namespace Conf {

DESCRIBE(PetBuffConfManager, Conf::AConf) {
  FIELDS(cnf_client_pet_buffs, cnf_client_pet_used_cfxs, cnf_client_pet_effects);
}

void PetBuffConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<BattleBuffConf> PetBuffConfManager::GetConf(const std::string& /*bid*/) {
  NOT_BUILT();
}

std::shared_ptr<PetEffectConf> PetBuffConfManager::GetEffectConf(const std::string& /*ename*/) {
  NOT_BUILT();
}

std::shared_ptr<PetUsedCfxConf> PetBuffConfManager::GetUsedConf(const std::string& /*pet_id*/,
                                                                CfxSk /*cfx*/, UsedApplySk /*sk*/) {
  NOT_BUILT();
}

std::shared_ptr<PetUsedCfxConf> PetBuffConfManager::GetUsedEffectConf(const std::string& /*pet_id*/,
                                                                      UsedApplySk /*sk*/) {
  NOT_BUILT();
}

std::shared_ptr<PetUsedCfxConf> PetBuffConfManager::GetUsedSoundConf(const std::string& /*pet_id*/,
                                                                     UsedApplySk /*sk*/) {
  NOT_BUILT();
}

void* PetBuffConfManager::EffectAsset(const std::shared_ptr<PetEffectConf>& /*conf*/,
                                      const Type& /*type*/) {
  NOT_BUILT();
}

}  // namespace Conf
