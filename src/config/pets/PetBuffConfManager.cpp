/*
 * Reads the three tables of pet battles and finds their rows: a buff by id, an effect by name, a
 * used effect or sound by pet, kind and moment of use. An effect's row also leads to its asset,
 * since atlasName gives the bundle and ename the object within it.
 */
#include "config/pets/PetBuffConfManager.h"

#include "config/core/TableFile.h"
#include "config/pets/BattleBuffConf.h"
#include "config/pets/PetEffectConf.h"
#include "config/pets/PetUsedCfxConf.h"
#include "engine/store/Bundle.h"
#include "scripting/AssetbundleManager.h"

namespace Conf {

DESCRIBE(PetBuffConfManager, Conf::AConf) {
  FIELDS(cnf_client_pet_buffs, cnf_client_pet_used_cfxs, cnf_client_pet_effects);
}

void PetBuffConfManager::ParseServerConf(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  ReadRowsIfThere(tables, "cnf_client_pet_buffs", cnf_client_pet_buffs);
  ReadRowsIfThere(tables, "cnf_client_pet_used_cfxs", cnf_client_pet_used_cfxs);
  ReadRowsIfThere(tables, "cnf_client_pet_effects", cnf_client_pet_effects);
}

std::shared_ptr<BattleBuffConf> PetBuffConfManager::GetConf(const std::string& bid) {
  return Find<&BattleBuffConf::buff_id>(cnf_client_pet_buffs, bid);
}

std::shared_ptr<PetEffectConf> PetBuffConfManager::GetEffectConf(const std::string& ename) {
  return Find<&PetEffectConf::ename>(cnf_client_pet_effects, ename);
}

std::shared_ptr<PetUsedCfxConf> PetBuffConfManager::GetUsedConf(const std::string& pet_id,
                                                                CfxSk cfx, UsedApplySk sk) {
  // The first match in table order wins, and a row for cAllPetId matches like the pet's own. If
  // the shared row stands above the pet's, the shared one is returned, so special rows have to
  // come first.
  for (const std::shared_ptr<PetUsedCfxConf>& row : cnf_client_pet_used_cfxs) {
    if (row->cfx_type == cfx && row->apply_type == sk &&
        (row->pet_id == cAllPetId || row->pet_id == pet_id))
      return row;
  }
  return nullptr;
}

std::shared_ptr<PetUsedCfxConf> PetBuffConfManager::GetUsedEffectConf(const std::string& pet_id,
                                                                      UsedApplySk sk) {
  return GetUsedConf(pet_id, CfxSk::Effect, sk);
}

std::shared_ptr<PetUsedCfxConf> PetBuffConfManager::GetUsedSoundConf(const std::string& pet_id,
                                                                     UsedApplySk sk) {
  return GetUsedConf(pet_id, CfxSk::Sound, sk);
}

void* PetBuffConfManager::EffectAsset(const std::shared_ptr<PetEffectConf>& conf,
                                      const Type& type) {
  // The overload of GetEffectPrefab that takes a name passes on whatever the lookup gave, so a
  // null row ends here as no asset.
  if (!conf) return nullptr;
  const Ref<Bundle> bundle =
      ZVTools::AssetbundleManager::Instance()->LoadAssetBundleImmediate(conf->atlasName);
  return bundle ? bundle->load(conf->ename, type) : nullptr;
}

}  // namespace Conf
