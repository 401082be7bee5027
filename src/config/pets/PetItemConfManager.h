// Pets as items: cards, souls and coins, and what it costs to raise a pet. The manager loads two
// keys and is complete with the second.
#pragma once

#include "config/core/BaseConf.h"

// Declarations are enough here, because the rows are held and returned through shared pointers.
// Code that reads a field of a row must include its definition.
struct ItemConfig;
namespace QelPet {
struct PetCoinConf;
struct PetCompoundConf;
struct PetItemConf;
struct PetLevelConf;
struct PetMagicConf;
struct PetMoshenCompoundConf;
struct PetMoshenLevelConf;
struct PetMoshenStarConf;
struct PetSoulConf;
struct PetStarConf;
}  // namespace QelPet

namespace Conf {

// Ten public lists, filled by the two private loaders and searched by the getters. Code that reads
// a list directly skips the CheckLazyLoad of the getters, so it may find the list still empty.
class PetItemConfManager : public BaseConf<PetItemConfManager>, public IParseServerEx {
 public:
  Rows<QelPet::PetItemConf> cnf_item_pet;  // in the order shown
  Rows<QelPet::PetSoulConf> cnf_item_pet_soul;
  Rows<QelPet::PetCoinConf> cnf_item_pet_coins;
  // From here on the lists belong to the second key.
  Rows<QelPet::PetLevelConf> cnf_item_pet_enhance_level;
  Rows<QelPet::PetStarConf> cnf_item_pet_enhance_star;
  Rows<QelPet::PetCompoundConf> cnf_pet_compounds;
  // A row is identified by pet_id and magic_id together, so one pet may have several.
  Rows<QelPet::PetMagicConf> cnf_item_pet_enhance_magic;
  Rows<QelPet::PetMoshenLevelConf> cnf_item_pet_enhance_moshen_level;
  Rows<QelPet::PetMoshenCompoundConf> cnf_pet_moshen_compounds;
  Rows<QelPet::PetMoshenStarConf> cnf_item_moshen_enhance_star;

  void LoadAssets(Component* runner, const Action& onDone) override;
  void OnLoadAssetsComplete() override;  // only the last key completes the manager
  void ReadyInit(const std::string& key) override;
  void LoadReserveAssets() override;
  void ParseServerConfWithKey(const std::string& key, const std::string& bts) override;
  void OnLoadAssetsCompleteWitKey(const std::string& key) override;

  const Rows<QelPet::PetItemConf>& ItemConfs();
  // Returned as the general ItemConfig, like the two below; a caller that needs the fields of the
  // pet row itself has to cast down.
  std::shared_ptr<ItemConfig> GetPetItemConf(const std::string& pet_id);
  std::shared_ptr<ItemConfig> GetSoulConf(const std::string& item_code);
  std::shared_ptr<ItemConfig> GetPetCoinConf(const std::string& item_code);
  std::shared_ptr<QelPet::PetSoulConf> GetMannaSoulConf();
  std::shared_ptr<QelPet::PetLevelConf> GetLevelConf(const std::string& pet_id);
  std::shared_ptr<QelPet::PetStarConf> GetStarConf(const std::string& pet_id);
  std::shared_ptr<QelPet::PetCompoundConf> GetCompoundConf(const std::string& pet_id);
  std::shared_ptr<QelPet::PetMoshenLevelConf> GetMoshenLevelConf(const std::string& pet_id);
  std::shared_ptr<QelPet::PetMoshenCompoundConf> GetMoshenCompoundConf(const std::string& pet_id);
  std::shared_ptr<QelPet::PetMoshenStarConf> GetMoshenStarConf(const std::string& pet_id);
  // Null when no row carries both ids.
  std::shared_ptr<QelPet::PetMagicConf> GetMagicConf(const std::string& pet_id,
                                                     const std::string& magic_id);

 private:
  // Three table names joined by hyphens; LoadItemConfs looks up the same three, so a change here
  // has to be made there too.
  static constexpr const char* CFG_KEY = "cnf_item_pet-cnf_item_pet_soul-cnf_item_pet_coins";
  // A name for the whole group; the tables inside are named one by one in LoadUpConfs.
  static constexpr const char* CFG_KEY_1 = "cnf_pet_enhances";

  void LoadItemConfs(const std::string& bts);
  void LoadUpConfs(const std::string& bts);
  DESCRIBED(PetItemConfManager)
};

}  // namespace Conf
