/*
 * Reads the item tables that the server sends and answers lookups of item rows, qualities,
 * effects, skills and smithing. ParseServerConf decodes the text once and fills the plain lists
 * together; equipments, accessories and the merged tables each take a path of their own.
 * CachedItemConfigs joins the item lists into one, which getItemConfig searches before it asks the
 * other managers. A new parse empties that joined list, so the lookups must come after the parse.
 */
#include "config/items/ItemConfManager.h"

#include "config/core/TableFile.h"
#include "config/items/AccessoryConf.h"
#include "config/items/BuiltInItemAssets.h"
#include "config/items/CompoundsConf.h"
#include "config/items/ConsumableConf.h"
#include "config/items/EquipmentConf.h"
#include "config/items/ItemEffectConf.h"
#include "config/items/ItemSkillLevelConf.h"
#include "config/items/NewQualityConf.h"
#include "config/items/SkinConf.h"
#include "config/items/SkinConfManager.h"
#include "config/items/SmithingConf.h"
#include "config/pets/PetItemConfManager.h"
#include "config/shop/NewShopConfManager.h"
#include "config/units/HeroItemConfManager.h"
#include "config/units/HeroPartsConf.h"
#include "net/session/SnsGlobal.h"

namespace Conf {

static constexpr const char* cEquipmentsKey = "cnf_item_equipments";

DESCRIBE(ItemConfManager::ServerRecvData) {
  FIELDS(cnf_item_consumables, cnf_item_equipments, cnf_item_decompositions, cnf_item_compounds,
         cnf_item_gifts, cnf_item_coins, cnf_item_alchemies, cnf_item_energies, cnf_item_resshields,
         cnf_item_noviceshields, cnf_item_horns, cnf_item_resRxchange, cnf_item_cashes,
         cnf_item_parts, cnf_item_fights, cnf_enhance_rate);
}

// These lists lie outside ServerRecvData, so the assignment in ParseServerConf leaves them alone
// and each is filled by a later step.
DESCRIBE(ItemConfManager, Conf::AConf, ItemConfManager_ServerRecvData) {
  FIELDS(cnf_item_acctimes, cnf_item_recruits, cnf_item_empires, cnf_item_medications,
         cnf_item_wallrunes, cnf_item_defenses, cnf_item_qualities, cnf_item_artifact_qualities,
         cnf_item_artifact_levels, cnf_item_effects, cnf_smithing);
}

// The joined list can stay, as none of the four lists cleared here feeds it.
void ItemConfManager::Init() {
  BaseConf::Init();
  cnf_item_qualities.clear();
  cnf_item_artifact_qualities.clear();
  cnf_item_artifact_levels.clear();
  cnf_item_effects.clear();
}

void ItemConfManager::ParseServerConf(const std::string& bts) {
  // Rows and cells point into the text of this object, so it has to live until the last read
  // below, and nothing may keep a row or cell after the return.
  const TableFile tables = DecodeTables(bts);
  // Replaces all lists of ServerRecvData at once, cnf_item_equipments among them. Equipments
  // pushed before this line would be lost.
  static_cast<ServerRecvData&>(*this) = *ReadLists<ServerRecvData>(tables, cEquipmentsKey);
  if (const TableRows* const rows = FindRows(tables, cEquipmentsKey)) {
    // Read one at a time because eq_type decides the class of each row; a null result leaves the
    // row out.
    for (const TableRow& row : *rows) {
      if (const auto equipment = EquipmentConfDeserialize(row))
        cnf_item_equipments.push_back(equipment);
    }
  }
  if (const TableRows* const rows = FindRows(tables, "cnf_item_accessories"))
    ReadAccessories(*rows);
  MergeRowsIfThere<NewQualityUpgradeConf>(tables, "cnf_item_qualities", cnf_item_qualities,
                                          {"quality"});
  MergeRowsIfThere<NewQualityUpgradeConf>(tables, "cnf_item_artifact_qualities",
                                          cnf_item_artifact_qualities, {"quality"});
  // Rows with the same item_code become levels of one entry, the upgradeDatas that
  // GetEquipmentSkillConf searches.
  MergeRowsIfThere<EquipmentSkillConf>(tables, "cnf_item_artifact_levels", cnf_item_artifact_levels,
                                       {"item_code"});
  MergeRowsIfThere<ItemEffectUpgradeConf>(tables, "cnf_item_effects", cnf_item_effects,
                                          {"item_code"});
  MergeRowsIfThere<SmithingUpConf>(tables, "cnf_smithing", cnf_smithing, {"item_code"});
  // Sorted after the merge, when each entry has all its rows. GetEquipmentSkillConf falls back to
  // the first row, so the order affects its answer.
  for (const std::shared_ptr<ItemSkillLevelConf>& item : cnf_item_artifact_levels) item->Sort();
  for (const std::shared_ptr<ItemEffectConf>& item : cnf_item_effects) item->Sort();
  // CachedItemConfigs rebuilds only when this is empty; without the clear it would go on serving
  // rows of the earlier parse.
  mCachedConfigs.clear();
}

// Chooses the class by eq_type: 1 gives an ArtifactConf, 3 and above give null, and the rest, such
// as -1, 0 or 2, a plain EquipmentConf. A row without item_code or eq_type gives null too.
std::shared_ptr<EquipmentConf> ItemConfManager::EquipmentConfDeserialize(const TableRow& row) {
  if (!row.find("item_code") || row.value("eq_type").isNone()) return nullptr;
  int kind = 0;
  // A word that is no number counts as 0, so the row is kept as a legacy piece.
  if (!text::parse(row.word("eq_type"), kind)) kind = 0;
  if (kind > static_cast<int>(cEquipSk::Skin)) return nullptr;
  if (kind == static_cast<int>(cEquipSk::Artifact)) {
    const Rows<ArtifactConf> artifact = ReadRows<ArtifactConf>({row});
    // The one row may yield nothing, and front of an empty list is undefined.
    return artifact.empty() ? nullptr : artifact.front();
  }
  const auto equipment = std::make_shared<EquipmentConf>();
  CopySameProperties(row, equipment);
  return equipment;
}

// Assigns all six lists at each call, so a later table replaces the accessories of an earlier one
// and doesn't add to them.
void ItemConfManager::ReadAccessories(const TableRows& rows) {
  Dictionary<AccessorySK, TableRows> categories = SplitRows<AccessorySK>(rows, "category");
  cnf_item_acctimes = ReadRows<BuildAccTimeConf>(categories[AccessorySK::Fast]);
  cnf_item_recruits = ReadRows<RecruitConf>(categories[AccessorySK::Recruit]);
  cnf_item_empires = ReadRows<EmpireConf>(categories[AccessorySK::Empire]);
  cnf_item_medications = ReadRows<HeroMedicationConf>(categories[AccessorySK::Hero]);
  cnf_item_wallrunes = ReadRows<WallRuneAcconf>(categories[AccessorySK::WallRune]);
  cnf_item_defenses = ReadRows<DefenseItemConf>(categories[AccessorySK::DefenseItem]);
}

// Joins the lists at the first call after a parse and returns the same list until the next parse
// clears it, so don't hold the reference across a parse. While all lists are empty, each call
// tries again.
const Rows<ItemConfig>& ItemConfManager::CachedItemConfigs() {
  if (!mCachedConfigs.empty()) return mCachedConfigs;
  // The fold appends the lists from left to right in the order of the arguments. The rows are
  // shared with their own lists, not copied, and seen here as ItemConfig.
  const auto add = [this](const auto&... lists) {
    (mCachedConfigs.insert(mCachedConfigs.end(), lists.begin(), lists.end()), ...);
  };
  add(cnf_item_consumables, cnf_item_equipments, cnf_item_decompositions, cnf_item_compounds,
      cnf_item_gifts, cnf_item_coins, cnf_item_alchemies, cnf_item_energies, cnf_item_resshields,
      cnf_item_noviceshields, cnf_item_horns, cnf_item_resRxchange, cnf_item_cashes, cnf_item_parts,
      cnf_item_fights, cnf_item_acctimes, cnf_item_recruits, cnf_item_empires, cnf_item_medications,
      cnf_item_wallrunes, cnf_item_defenses);
  *SnsGlobal::hasGetCachedConfigs = true;
  return mCachedConfigs;
}

// The first source that knows the code wins, so the order decides when two share one: own tables,
// new shop, pet items, souls, pet coins, built-in coins, hero items, then skins. Null means that
// none has it.
std::shared_ptr<ItemConfig> ItemConfManager::getItemConfig(const std::string& item_code) {
  if (auto row = Find<&ItemConfig::item_code>(CachedItemConfigs(), item_code)) return row;
  if (auto row = NewShopConfManager::Instance()->GetConf(item_code)) return row;
  PetItemConfManager* pets = PetItemConfManager::Instance();
  if (auto row = pets->GetPetItemConf(item_code)) return row;
  if (auto row = pets->GetSoulConf(item_code)) return row;
  if (auto row = pets->GetPetCoinConf(item_code)) return row;
  const Ref<BuiltInItemAssets> builtIn = BuiltInItemAssets::Instance();
  // Without the asset the search simply goes on to the hero items.
  if (auto row = builtIn ? builtIn->GetConf(item_code) : nullptr) return row;
  if (auto row = HeroItemConfManager::Instance()->GetConf(item_code)) return row;
  return SkinConfManager::Instance()->GetConf(item_code);
}

std::shared_ptr<EquipmentConf> ItemConfManager::GetEquipmentConf(const std::string& item_code) {
  return Find<&EquipmentConf::item_code>(cnf_item_equipments, item_code);
}

// Returns the first row that fits hero and part. An eq_type of 1 alone isn't enough: the cast
// needs the class it leads to, and is_artifact must be above 0 as well.
std::shared_ptr<ArtifactConf> ItemConfManager::GetArtifact(QELObjectID heroId,
                                                           EConfig::Parts part) {
  for (const std::shared_ptr<EquipmentConf>& row : cnf_item_equipments) {
    const auto artifact = std::dynamic_pointer_cast<ArtifactConf>(row);
    if (artifact && artifact->is_artifact > 0 && artifact->MainHero() == heroId &&
        artifact->part == part)
      return artifact;
  }
  return nullptr;
}

// Takes the level from the first recipe that needs the item, not the highest: if two recipes ask
// for it at levels 3 and 4 in that order, the result is 3. An item that no recipe needs gets 5.
int ItemConfManager::MaxCompoundLv(const ItemConfig& config) {
  for (const std::shared_ptr<CompoundsConf>& recipe : cnf_item_compounds) {
    for (const auto& required : recipe->Require_items()) {
      if (required->item_code == config.item_code) return required->level;
    }
  }
  return 5;
}

// The result is 0 for an unknown code, for a row that is no ConsumableConf and for an attribute
// without an effect, so 0 doesn't tell these apart.
int ItemConfManager::GetBenefitValue(const std::string& item_code, EConfig::Attrs att) {
  const auto row = std::dynamic_pointer_cast<ConsumableConf>(getItemConfig(item_code));
  if (!row) return 0;
  for (const BenefitConfig& effect : row->Effects()) {
    if (effect.att == att) return num::toInt(effect.val);
  }
  return 0;
}

float ItemConfManager::GetRequiredOffset(int requiredLevel, EnhanceType type) {
  for (const std::shared_ptr<NewEnhanceRate>& row : cnf_enhance_rate) {
    if (row->type == type && row->level == requiredLevel) return row->rate;
  }
  // No row with both this type and this level: the answer is 1, not 0.
  return 1;
}

// From 1 upwards the artifact list is used; 0 and the -1 that EquipmentConf starts with both mean
// the ordinary list.
std::shared_ptr<NewQualityConf> ItemConfManager::GetQualityConf(EConfig::QType quality,
                                                                int is_artifact) {
  return GetQualityConf(is_artifact >= 1 ? cnf_item_artifact_qualities : cnf_item_qualities,
                        quality);
}

std::shared_ptr<NewQualityConf> ItemConfManager::GetQualityConf(const Rows<NewQualityConf>& list,
                                                                EConfig::QType quality) {
  return Find<&NewQualityConf::quality>(list, quality);
}

std::shared_ptr<ItemSkillLevelConf> ItemConfManager::GetItemSkillLevelConf(
    const std::string& item_code) {
  return Find<&ItemSkillLevelConf::item_code>(cnf_item_artifact_levels, item_code);
}

// An unknown item gives null, while an unknown level gives the item's first row; check the level
// of the result where the exact one matters.
std::shared_ptr<EquipmentSkillConf> ItemConfManager::GetEquipmentSkillConf(
    const std::string& item_code, int level) {
  const std::shared_ptr<ItemSkillLevelConf> item = GetItemSkillLevelConf(item_code);
  return item ? RowOrFirst(item->upgradeDatas, &EquipmentSkillConf::level, level) : nullptr;
}

std::shared_ptr<ItemEffectConf> ItemConfManager::GetEffectConf(const std::string& item_code) {
  return Find<&ItemEffectConf::item_code>(cnf_item_effects, item_code);
}

std::shared_ptr<ItemEffectUpgradeConf> ItemConfManager::GetEffectUpgradeConf(
    const std::string& item_code, int level) {
  const std::shared_ptr<ItemEffectConf> item = GetEffectConf(item_code);
  // The item is tested first, as one without effects has no entry to ask; the choice by level is
  // left to UpConf.
  return item ? item->UpConf(level) : nullptr;
}

std::shared_ptr<SmithingConf> ItemConfManager::GetSmithConf(const std::string& item_code) {
  return Find<&SmithingConf::item_code>(cnf_smithing, item_code);
}

}  // namespace Conf
