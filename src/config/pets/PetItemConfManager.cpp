/*
 * Loads the tables of pet items in two stages and answers lookups by searching their rows.
 * LoadAssets starts CFG_KEY; when that is through, OnLoadAssetsCompleteWitKey starts CFG_KEY_1,
 * and the end of the second calls the base's completion. LoadItemConfs fills the first three lists
 * and LoadUpConfs the other seven. The getters call CheckLazyLoad before they touch a list.
 */
#include "config/pets/PetItemConfManager.h"

#include "config/core/TableFile.h"
#include "pets/collection/PetItemConf.h"
#include "pets/collection/UpgradeItemConf.h"

namespace Conf {

DESCRIBE(PetItemConfManager, Conf::AConf, IParseServerEx) {
  FIELDS(cnf_item_pet, cnf_item_pet_soul, cnf_item_pet_coins, cnf_item_pet_enhance_level,
         cnf_item_pet_enhance_star, cnf_pet_compounds, cnf_item_pet_enhance_magic,
         cnf_item_pet_enhance_moshen_level, cnf_pet_moshen_compounds, cnf_item_moshen_enhance_star);
}

void PetItemConfManager::LoadAssets(Component* runner, const Action& onDone) {
  // Kept before the load starts, so that it is in place even if the load completes at once.
  mDlg = onDone;
  LoadAssetsWithKey(runner, CFG_KEY);
}

// Does nothing, so a completion without a key leaves the manager unfinished;
// OnLoadAssetsCompleteWitKey calls the base's version itself.
void PetItemConfManager::OnLoadAssetsComplete() {}

// Init runs for the first key alone; the second passes through here without starting it again.
void PetItemConfManager::ReadyInit(const std::string& key) {
  if (key == CFG_KEY) Init();
}

void PetItemConfManager::LoadReserveAssets() {}

// The key decides which loader gets the text. A key that is neither of the two changes nothing.
void PetItemConfManager::ParseServerConfWithKey(const std::string& key, const std::string& bts) {
  if (key == CFG_KEY) LoadItemConfs(bts);
  if (key == CFG_KEY_1) LoadUpConfs(bts);
}

// Chains the two loads: the second starts only when the first is through, and has no runner of its
// own.
void PetItemConfManager::OnLoadAssetsCompleteWitKey(const std::string& key) {
  if (key == CFG_KEY) LoadAssetsWithKey(nullptr, CFG_KEY_1);
  // The call names the base because this class's own override is empty and would leave the load
  // without an end.
  if (key == CFG_KEY_1) BaseConf::OnLoadAssetsComplete();
}

void PetItemConfManager::LoadItemConfs(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  ReadRowsIfThere(tables, "cnf_item_pet", cnf_item_pet);
  ReadRowsIfThere(tables, "cnf_item_pet_soul", cnf_item_pet_soul);
  ReadRowsIfThere(tables, "cnf_item_pet_coins", cnf_item_pet_coins);
  // Equal display_order keeps the order of the table: rows with 2, 1, 2 become 1 and then the two
  // 2s as they came. Each row is dereferenced, so none may be null.
  std::ranges::stable_sort(cnf_item_pet, {}, [](const std::shared_ptr<QelPet::PetItemConf>& row) {
    return row->display_order;
  });
}

// The tables read with MergeRowsIfThere name the columns that identify a row of the target list.
// For magics these are pet_id and magic_id together, the same pair that GetMagicConf compares; the
// two compound tables are read plainly.
void PetItemConfManager::LoadUpConfs(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  MergeRowsIfThere<QelPet::PetLevelUpgradeConf>(tables, "cnf_item_pet_enhance_level",
                                                cnf_item_pet_enhance_level, {"pet_id"});
  MergeRowsIfThere<QelPet::PetStarUpgradeConf>(tables, "cnf_item_pet_enhance_star",
                                               cnf_item_pet_enhance_star, {"pet_id"});
  ReadRowsIfThere(tables, "cnf_pet_compounds", cnf_pet_compounds);
  MergeRowsIfThere<QelPet::PetMagicUpgradeConf>(tables, "cnf_item_pet_enhance_magic",
                                                cnf_item_pet_enhance_magic, {"pet_id", "magic_id"});
  MergeRowsIfThere<QelPet::PetMoshenLevelUpgradeConf>(
      tables, "cnf_item_pet_enhance_moshen_level", cnf_item_pet_enhance_moshen_level, {"pet_id"});
  ReadRowsIfThere(tables, "cnf_pet_moshen_compounds", cnf_pet_moshen_compounds);
  MergeRowsIfThere<QelPet::PetMoshenStarUpgradeConf>(tables, "cnf_item_moshen_enhance_star",
                                                     cnf_item_moshen_enhance_star, {"pet_id"});
}

// Hands out the manager's own list, not a copy, so a later LoadItemConfs changes what the caller
// is looking at.
const Rows<QelPet::PetItemConf>& PetItemConfManager::ItemConfs() {
  CheckLazyLoad();
  return cnf_item_pet;
}

std::shared_ptr<ItemConfig> PetItemConfManager::GetPetItemConf(const std::string& pet_id) {
  CheckLazyLoad();
  return Find<&QelPet::PetItemConf::pet_id>(cnf_item_pet, pet_id);
}

std::shared_ptr<ItemConfig> PetItemConfManager::GetSoulConf(const std::string& item_code) {
  CheckLazyLoad();
  return Find<&QelPet::PetSoulConf::item_code>(cnf_item_pet_soul, item_code);
}

std::shared_ptr<ItemConfig> PetItemConfManager::GetPetCoinConf(const std::string& item_code) {
  CheckLazyLoad();
  return Find<&QelPet::PetCoinConf::item_code>(cnf_item_pet_coins, item_code);
}

// Looks for the kind of soul instead of an item code, so the caller need not know the code.
std::shared_ptr<QelPet::PetSoulConf> PetItemConfManager::GetMannaSoulConf() {
  CheckLazyLoad();
  return Find<&QelPet::PetSoulConf::soul_type>(cnf_item_pet_soul,
                                               QelPet::PetSoulConf::SoulSk::Manna);
}

// Searches a list that LoadUpConfs fills, as do the getters below; the first key alone brings them
// no rows.
std::shared_ptr<QelPet::PetLevelConf> PetItemConfManager::GetLevelConf(const std::string& pet_id) {
  CheckLazyLoad();
  return Find<&QelPet::PetLevelConf::pet_id>(cnf_item_pet_enhance_level, pet_id);
}

std::shared_ptr<QelPet::PetStarConf> PetItemConfManager::GetStarConf(const std::string& pet_id) {
  CheckLazyLoad();
  return Find<&QelPet::PetStarConf::pet_id>(cnf_item_pet_enhance_star, pet_id);
}

std::shared_ptr<QelPet::PetCompoundConf> PetItemConfManager::GetCompoundConf(
    const std::string& pet_id) {
  CheckLazyLoad();
  return Find<&QelPet::PetCompoundConf::pet_id>(cnf_pet_compounds, pet_id);
}

std::shared_ptr<QelPet::PetMoshenLevelConf> PetItemConfManager::GetMoshenLevelConf(
    const std::string& pet_id) {
  CheckLazyLoad();
  return Find<&QelPet::PetMoshenLevelConf::pet_id>(cnf_item_pet_enhance_moshen_level, pet_id);
}

std::shared_ptr<QelPet::PetMoshenCompoundConf> PetItemConfManager::GetMoshenCompoundConf(
    const std::string& pet_id) {
  CheckLazyLoad();
  return Find<&QelPet::PetMoshenCompoundConf::pet_id>(cnf_pet_moshen_compounds, pet_id);
}

std::shared_ptr<QelPet::PetMoshenStarConf> PetItemConfManager::GetMoshenStarConf(
    const std::string& pet_id) {
  CheckLazyLoad();
  return Find<&QelPet::PetMoshenStarConf::pet_id>(cnf_item_moshen_enhance_star, pet_id);
}

// Compares both ids by hand, as a pet may have several magics and a magic several pets. With rows
// (p1, m1) and (p1, m2), asking for p1 and m2 passes over the first and returns the second. The
// first match wins, and without one the result is null.
std::shared_ptr<QelPet::PetMagicConf> PetItemConfManager::GetMagicConf(
    const std::string& pet_id, const std::string& magic_id) {
  CheckLazyLoad();
  for (const std::shared_ptr<QelPet::PetMagicConf>& row : cnf_item_pet_enhance_magic) {
    if (row->pet_id == pet_id && row->magic_id == magic_id) return row;
  }
  return nullptr;
}

}  // namespace Conf
