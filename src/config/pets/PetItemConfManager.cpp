#include "config/pets/PetItemConfManager.h"

namespace Conf {

DESCRIBE(PetItemConfManager, Conf::AConf, IParseServerEx) {
  FIELDS(cnf_item_pet, cnf_item_pet_soul, cnf_item_pet_coins, cnf_item_pet_enhance_level,
         cnf_item_pet_enhance_star, cnf_pet_compounds, cnf_item_pet_enhance_magic,
         cnf_item_pet_enhance_moshen_level, cnf_pet_moshen_compounds, cnf_item_moshen_enhance_star);
}

void PetItemConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void PetItemConfManager::OnLoadAssetsComplete() { NOT_BUILT(); }

void PetItemConfManager::ReadyInit(const std::string& /*key*/) { NOT_BUILT(); }

void PetItemConfManager::LoadReserveAssets() { NOT_BUILT(); }

void PetItemConfManager::ParseServerConfWithKey(const std::string& /*key*/,
                                                const std::string& /*bts*/) {
  NOT_BUILT();
}

void PetItemConfManager::OnLoadAssetsCompleteWitKey(const std::string& /*key*/) { NOT_BUILT(); }

const Rows<QelPet::PetItemConf>& PetItemConfManager::ItemConfs() { NOT_BUILT(); }

std::shared_ptr<ItemConfig> PetItemConfManager::GetPetItemConf(const std::string& /*pet_id*/) {
  NOT_BUILT();
}

std::shared_ptr<ItemConfig> PetItemConfManager::GetSoulConf(const std::string& /*item_code*/) {
  NOT_BUILT();
}

std::shared_ptr<ItemConfig> PetItemConfManager::GetPetCoinConf(const std::string& /*item_code*/) {
  NOT_BUILT();
}

std::shared_ptr<QelPet::PetSoulConf> PetItemConfManager::GetMannaSoulConf() { NOT_BUILT(); }

std::shared_ptr<QelPet::PetLevelConf> PetItemConfManager::GetLevelConf(
    const std::string& /*pet_id*/) {
  NOT_BUILT();
}

std::shared_ptr<QelPet::PetStarConf> PetItemConfManager::GetStarConf(
    const std::string& /*pet_id*/) {
  NOT_BUILT();
}

std::shared_ptr<QelPet::PetCompoundConf> PetItemConfManager::GetCompoundConf(
    const std::string& /*pet_id*/) {
  NOT_BUILT();
}

std::shared_ptr<QelPet::PetMoshenLevelConf> PetItemConfManager::GetMoshenLevelConf(
    const std::string& /*pet_id*/) {
  NOT_BUILT();
}

std::shared_ptr<QelPet::PetMoshenCompoundConf> PetItemConfManager::GetMoshenCompoundConf(
    const std::string& /*pet_id*/) {
  NOT_BUILT();
}

std::shared_ptr<QelPet::PetMoshenStarConf> PetItemConfManager::GetMoshenStarConf(
    const std::string& /*pet_id*/) {
  NOT_BUILT();
}

std::shared_ptr<QelPet::PetMagicConf> PetItemConfManager::GetMagicConf(
    const std::string& /*pet_id*/, const std::string& /*magic_id*/) {
  NOT_BUILT();
}

void PetItemConfManager::LoadItemConfs(const std::string& /*bts*/) { NOT_BUILT(); }

void PetItemConfManager::LoadUpConfs(const std::string& /*bts*/) { NOT_BUILT(); }

}  // namespace Conf
