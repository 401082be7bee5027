#include "config/items/ItemConfManager.h"

namespace Conf {

DESCRIBE(ItemConfManager::ServerRecvData) {
  FIELDS(cnf_item_consumables, cnf_item_equipments, cnf_item_decompositions, cnf_item_compounds,
         cnf_item_gifts, cnf_item_coins, cnf_item_alchemies, cnf_item_energies, cnf_item_resshields,
         cnf_item_noviceshields, cnf_item_horns, cnf_item_resRxchange, cnf_item_cashes,
         cnf_item_parts, cnf_item_fights, cnf_enhance_rate);
}

DESCRIBE(ItemConfManager, Conf::AConf, ItemConfManager_ServerRecvData) {
  FIELDS(cnf_item_acctimes, cnf_item_recruits, cnf_item_empires, cnf_item_medications,
         cnf_item_wallrunes, cnf_item_defenses, cnf_item_qualities, cnf_item_artifact_qualities,
         cnf_item_artifact_levels, cnf_item_effects, cnf_smithing);
}

void ItemConfManager::Init() { NOT_BUILT(); }

void ItemConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<ItemConfig> ItemConfManager::getItemConfig(const std::string& /*item_code*/) {
  NOT_BUILT();
}

const Rows<ItemConfig>& ItemConfManager::CachedItemConfigs() { NOT_BUILT(); }

std::shared_ptr<EquipmentConf> ItemConfManager::GetEquipmentConf(const std::string& /*item_code*/) {
  NOT_BUILT();
}

std::shared_ptr<ArtifactConf> ItemConfManager::GetArtifact(QELObjectID /*heroId*/,
                                                           EConfig::Parts /*part*/) {
  NOT_BUILT();
}

int ItemConfManager::MaxCompoundLv(const ItemConfig& /*config*/) { NOT_BUILT(); }

int ItemConfManager::GetBenefitValue(const std::string& /*item_code*/, EConfig::Attrs /*att*/) {
  NOT_BUILT();
}

float ItemConfManager::GetRequiredOffset(int /*requiredLevel*/, EnhanceType /*type*/) {
  NOT_BUILT();
}

std::shared_ptr<NewQualityConf> ItemConfManager::GetQualityConf(EConfig::QType /*quality*/,
                                                                int /*is_artifact*/) {
  NOT_BUILT();
}

std::shared_ptr<NewQualityConf> ItemConfManager::GetQualityConf(
    const Rows<NewQualityConf>& /*list*/, EConfig::QType /*quality*/) {
  NOT_BUILT();
}

std::shared_ptr<ItemSkillLevelConf> ItemConfManager::GetItemSkillLevelConf(
    const std::string& /*item_code*/) {
  NOT_BUILT();
}

std::shared_ptr<EquipmentSkillConf> ItemConfManager::GetEquipmentSkillConf(
    const std::string& /*item_code*/, int /*level*/) {
  NOT_BUILT();
}

std::shared_ptr<ItemEffectConf> ItemConfManager::GetEffectConf(const std::string& /*item_code*/) {
  NOT_BUILT();
}

std::shared_ptr<ItemEffectUpgradeConf> ItemConfManager::GetEffectUpgradeConf(
    const std::string& /*item_code*/, int /*level*/) {
  NOT_BUILT();
}

std::shared_ptr<SmithingConf> ItemConfManager::GetSmithConf(const std::string& /*item_code*/) {
  NOT_BUILT();
}

Value ItemConfManager::EquipmentConfDeserialize(const Type& /*type*/, const JsonValue& /*data*/) {
  NOT_BUILT();
}

void ItemConfManager::CopyQualityDataToConfs(Rows<NewQualityConf>& /*list*/,
                                             const JsonList& /*rows*/) {
  NOT_BUILT();
}

void ItemConfManager::CopyItemSkillLevelDataToConfs(const JsonList& /*rows*/) { NOT_BUILT(); }

void ItemConfManager::CopyEffectDataToConfs(const JsonList& /*rows*/) { NOT_BUILT(); }

void ItemConfManager::ParseSmithConfs(const JsonMap& /*tables*/) { NOT_BUILT(); }

}  // namespace Conf
