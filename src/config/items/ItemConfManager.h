// The items: what each item code means, and how items grow. getItemConfig knows every item of the
// game, whichever table or asset its row comes from.
#pragma once

#include "config/core/BaseConf.h"
#include "config/core/EConfig.h"

struct ItemConfig;
enum QELObjectID : int;

namespace Conf {

struct AlchemyNewConf;
struct ArtifactConf;
struct BuildAccTimeConf;
struct CashConf;
struct CoinConf;
struct CompoundsConf;
struct ConsumableConf;
struct DecompositionConf;
struct DefenseItemConf;
struct EmpireConf;
struct EnergyConf;
struct EquipmentConf;
struct EquipmentSkillConf;
struct FightItemConf;
struct GiftConf;
struct HeroMedicationConf;
struct HeroPartsConf;
struct HornConf;
struct ItemEffectConf;
struct ItemEffectUpgradeConf;
struct ItemSkillLevelConf;
struct NewEnhanceRate;
struct NewQualityConf;
struct NoviceShieldConf;
struct RecruitConf;
struct ResExchangeConf;
struct ResShieldConf;
struct SmithingConf;
struct WallRuneAcconf;
enum class AccessorySK : int;
enum class EnhanceType : int;

// The lists that stand in the table under their own names. An item code is looked for in this
// order.
struct ItemConfManager_ServerRecvData {
  Rows<ConsumableConf> cnf_item_consumables;
  Rows<EquipmentConf> cnf_item_equipments;
  Rows<DecompositionConf> cnf_item_decompositions;
  Rows<CompoundsConf> cnf_item_compounds;
  Rows<GiftConf> cnf_item_gifts;
  Rows<CoinConf> cnf_item_coins;
  Rows<AlchemyNewConf> cnf_item_alchemies;
  Rows<EnergyConf> cnf_item_energies;
  Rows<ResShieldConf> cnf_item_resshields;
  Rows<NoviceShieldConf> cnf_item_noviceshields;
  Rows<HornConf> cnf_item_horns;
  Rows<ResExchangeConf> cnf_item_resRxchange;
  Rows<CashConf> cnf_item_cashes;
  Rows<HeroPartsConf> cnf_item_parts;
  Rows<FightItemConf> cnf_item_fights;
  Rows<NewEnhanceRate> cnf_enhance_rate;
  DESCRIBED(ItemConfManager_ServerRecvData)
};

class ItemConfManager : public BaseConf<ItemConfManager>, public ItemConfManager_ServerRecvData {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_items";

  using ServerRecvData = ItemConfManager_ServerRecvData;

  // The accessories, by category; an item code is looked for here next.
  Rows<BuildAccTimeConf> cnf_item_acctimes;
  Rows<RecruitConf> cnf_item_recruits;
  Rows<EmpireConf> cnf_item_empires;
  Rows<HeroMedicationConf> cnf_item_medications;
  Rows<WallRuneAcconf> cnf_item_wallrunes;
  Rows<DefenseItemConf> cnf_item_defenses;

  Rows<NewQualityConf> cnf_item_qualities, cnf_item_artifact_qualities;
  Rows<ItemSkillLevelConf> cnf_item_artifact_levels;
  Rows<ItemEffectConf> cnf_item_effects;
  Rows<SmithingConf> cnf_smithing;

  void Init() override;
  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<ItemConfig> getItemConfig(const std::string& item_code);
  const Rows<ItemConfig>& CachedItemConfigs();  // of this table alone
  std::shared_ptr<EquipmentConf> GetEquipmentConf(const std::string& item_code);
  std::shared_ptr<ArtifactConf> GetArtifact(QELObjectID heroId, EConfig::Parts part);
  int MaxCompoundLv(const ItemConfig& config);  // the level at which a recipe takes this item
  int GetBenefitValue(const std::string& item_code, EConfig::Attrs att);
  float GetRequiredOffset(int requiredLevel, EnhanceType type);  // factor of the enhance price
  std::shared_ptr<NewQualityConf> GetQualityConf(EConfig::QType quality, int is_artifact);
  std::shared_ptr<NewQualityConf> GetQualityConf(const Rows<NewQualityConf>& list,
                                                 EConfig::QType quality);
  std::shared_ptr<ItemSkillLevelConf> GetItemSkillLevelConf(const std::string& item_code);
  std::shared_ptr<EquipmentSkillConf> GetEquipmentSkillConf(const std::string& item_code,
                                                            int level);
  std::shared_ptr<ItemEffectConf> GetEffectConf(const std::string& item_code);
  std::shared_ptr<ItemEffectUpgradeConf> GetEffectUpgradeConf(const std::string& item_code,
                                                              int level);
  std::shared_ptr<SmithingConf> GetSmithConf(const std::string& item_code);

 private:
  // Chooses the class of an equipment row; none for kinds that it does not know.
  std::shared_ptr<EquipmentConf> EquipmentConfDeserialize(const TableRow& row);
  void ReadAccessories(const TableRows& rows);  // into the lists of their categories

  Rows<ItemConfig> mCachedConfigs;  // made at the first lookup after each load
  DESCRIBED(ItemConfManager)
};

}  // namespace Conf
