/*
 * Turns equipment rows into what the game asks of them: benefits at a level, requirements,
 * breakdown results and whether a hero may wear the piece. The list columns stay text and are
 * parsed through Parsed members. IsHeroCanEquip goes through OtherHeros to ParseHeroes, which a
 * derived row can override. ArtifactConf adds its sacrifice items and names another item type.
 */
#include "config/items/EquipmentConf.h"

#include "config/buildings/BuildingConf.h"
#include "inventory/items/Equipment.h"

namespace Conf {

DESCRIBE_ENUM(cEquipSk) { MEMBERS(None, Legacy, Artifact, Skin); }

DESCRIBE(EquipmentConf, ItemConfig) {
  FIELDS(part, level_requirement, quality_config, occupation_requirements, enhance_cfgs,
         item_decompositions, resouce_decompositions, is_artifact, eq_type, sacrifice, hero,
         other_heros);
}

const Type* EquipmentConf::ItemType() const { return &typeOf<Inv::Equipment>(); }

// Only upVal depends on the level, and the two parts are kept separate, not summed. With val 10
// and upgradeVal 2, level 3 gives bsVal 10 and upVal 6; level 0 gives upVal 0.
std::vector<Inv::Item_Benefit> EquipmentConf::CalculateBenefits(int level) const {
  std::vector<Inv::Item_Benefit> benefits;
  for (const BenefitConfig& conf : Enhance_cfgs()) {
    Inv::Item_Benefit& benefit = benefits.emplace_back();
    benefit.att = conf.att;
    benefit.bsVal = conf.val;
    benefit.upVal = conf.upgradeVal * static_cast<float>(level);
  }
  return benefits;
}

const std::vector<BenefitConfig>& EquipmentConf::Enhance_cfgs() const {
  return mEnhanceCfgs.get([this] { return ParsedCustomJsonArray<BenefitConfig>(enhance_cfgs); });
}

std::vector<QELObjectID> EquipmentConf::ParseHeroes() {
  return BuildingConf::SplitIds(other_heros);
}

const std::vector<EConfig::HeroClass>& EquipmentConf::Occupation_requirements() const {
  return mOccupationRequirements.get(
      [this] { return ParsedCustomJsonArray<EConfig::HeroClass>(occupation_requirements); });
}

const std::vector<Item_BreakdownConfig>& EquipmentConf::Item_decompositions() const {
  return mItemDecompositions.get(
      [this] { return ParsedCustomJsonArray<Item_BreakdownConfig>(item_decompositions); });
}

const std::vector<Resouce_BreakdownConfig>& EquipmentConf::Resouce_decompositions() const {
  return mResouceDecompositions.get(
      [this] { return ParsedCustomJsonArray<Resouce_BreakdownConfig>(resouce_decompositions); });
}

// The text of other heroes is needed only when the first two tests fail. The field hero is tested,
// not MainHero, so overriding MainHero alone doesn't change the answer.
bool EquipmentConf::IsHeroCanEquip(QELObjectID heroId) {
  return hero == ID_None || hero == heroId || std::ranges::count(OtherHeros(), heroId) > 0;
}

DESCRIBE(ArtifactConf, EquipmentConf) { FIELDS(sketch_sprite, upgrade_required_items); }

const Type* ArtifactConf::ItemType() const { return &typeOf<Inv::Artifact>(); }

// The level is ignored, so each level gets the same codes.
const std::vector<std::string>& ArtifactConf::GetSacrificeItems(int /*level*/) const {
  return mSacrificeItems.get(
      [this] { return ParsedCustomJsonArray<std::string>(upgrade_required_items); });
}

}  // namespace Conf
