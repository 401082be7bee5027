// Rows of what heroes wear. Skins derive from it.
#pragma once

#include "config/core/Rows.h"
#include "config/items/BenefitConfig.h"
#include "game/objects/QELObjectID.h"
#include "heroes/data/RequiredConfig.h"
#include "inventory/items/ItemConfig.h"

namespace Conf {

// Values of the eq_type column. They are one lower than those of GiftSk, where None is 0 and
// Legacy 1, so never cast between the two. ItemConfManager::EquipmentConfDeserialize drops numbers
// above Skin, so a kind added after it needs a change there too.
enum class cEquipSk : int { None = -1, Legacy = 0, Artifact = 1, Skin = 2 };

struct EquipmentConf : ItemConfig {
  EConfig::Parts part = EConfig::Parts::head;
  int level_requirement = 0;
  int quality_config = 0;
  std::string occupation_requirements;
  std::string enhance_cfgs;
  std::string item_decompositions;
  std::string resouce_decompositions;
  // ItemConfManager::GetArtifact wants this above 0, besides the row being an ArtifactConf.
  int is_artifact = -1;
  int eq_type = -1;  // cEquipSk
  int sacrifice = -1;
  QELObjectID hero = HID_Mercenary;  // who wears it; ID_None is everybody
  std::string other_heros;           // who else, by object id

  const Type* ItemType() const override;
  std::vector<Inv::Item_Benefit> CalculateBenefits(int level) const override;
  EConfig::Parts EquipParts() const override { return part; }
  // CalculateBenefits reads through this, so an override changes the benefits as well.
  virtual const std::vector<BenefitConfig>& Enhance_cfgs() const;
  virtual QELObjectID MainHero() { return hero; }
  // Builds a new vector at each call; OtherHeros returns the one held in mOtherHeros instead.
  virtual std::vector<QELObjectID> ParseHeroes();  // the other heroes

  const std::vector<EConfig::HeroClass>& Occupation_requirements() const;
  const std::vector<Item_BreakdownConfig>& Item_decompositions() const;
  const std::vector<Resouce_BreakdownConfig>& Resouce_decompositions() const;
  // Not const because ParseHeroes isn't, and IsHeroCanEquip can't be const for the same reason.
  const std::vector<QELObjectID>& OtherHeros() {
    return mOtherHeros.get([this] { return ParseHeroes(); });
  }
  bool IsHeroCanEquip(QELObjectID heroId);

 private:
  Parsed<std::vector<EConfig::HeroClass>> mOccupationRequirements;
  Parsed<std::vector<BenefitConfig>> mEnhanceCfgs;
  Parsed<std::vector<Item_BreakdownConfig>> mItemDecompositions;
  Parsed<std::vector<Resouce_BreakdownConfig>> mResouceDecompositions;
  Parsed<std::vector<QELObjectID>> mOtherHeros;
  DESCRIBED(EquipmentConf)
};

// ItemConfManager builds this class for rows whose eq_type is Artifact.
struct ArtifactConf : EquipmentConf {
  std::string sketch_sprite;
  std::string upgrade_required_items;

  const Type* ItemType() const override;
  virtual const std::vector<std::string>& GetSacrificeItems(int level) const;  // item codes

 private:
  Parsed<std::vector<std::string>> mSacrificeItems;
  DESCRIBED(ArtifactConf)
};

}  // namespace Conf
