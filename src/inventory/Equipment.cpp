/*
 * Lists the fields that each equipment type adds to those of Item. Equipment adds display_code,
 * and Artifact and SkinData build on Equipment with their own experience field. SkinData further
 * carries extra attack, hp and speed, a hero id and a drop level.
 */
#include "inventory/Equipment.h"

namespace Inv {

DESCRIBE(Equipment, Item) { FIELDS(display_code); }

bool Equipment::IsValid() const { NOT_BUILT(); }

bool Equipment::CanEnhanced() const { NOT_BUILT(); }

bool Equipment::CanDecomposed() const { NOT_BUILT(); }

bool Equipment::CanEquip() const { NOT_BUILT(); }

bool Equipment::IsHeroCanEquip(int /*hid*/) const { NOT_BUILT(); }

void Equipment::SetValid(const HeroData& /*hero*/) { NOT_BUILT(); }

std::shared_ptr<Conf::ItemEffectUpgradeConf> Equipment::CfxUpConf() const { NOT_BUILT(); }

std::shared_ptr<Conf::NewQualityConf> Equipment::NewQtConf() const { NOT_BUILT(); }

std::shared_ptr<Conf::NewQualityUpgradeConf> Equipment::QtPreUpConf() const { NOT_BUILT(); }

std::shared_ptr<Conf::NewQualityUpgradeConf> Equipment::QtUpConf() const { NOT_BUILT(); }

// ISacrifice is named as a second base beside Equipment. Since exp is listed here and not in
// Equipment, the description of plain equipment has no exp.
DESCRIBE(Artifact, Equipment, ISacrifice) { FIELDS(exp); }

bool Artifact::HasItemCfx() const { NOT_BUILT(); }

int Artifact::GetUpgradeExp() const { NOT_BUILT(); }

// This exp is separate from the one of Artifact: the two types share only what Equipment and Item
// list, so a change to one exp has to be repeated for the other.
DESCRIBE(SkinData, Equipment, ISacrifice) {
  FIELDS(exp, extra_atk, extra_hp, extra_speed, hero_id, drop_level);
}

Item::BenefitList SkinData::LegacyBenefits() const { NOT_BUILT(); }

bool SkinData::CanEquip() const { NOT_BUILT(); }

bool SkinData::IsHeroCanEquip(int /*hid*/) const { NOT_BUILT(); }

Item::BenefitList SkinData::CalculateBenefits() const { NOT_BUILT(); }

std::string SkinData::TgtHeroCode() const { NOT_BUILT(); }

int SkinData::GetUpgradeExp() const { NOT_BUILT(); }

std::shared_ptr<Conf::SkinConf> SkinData::SkinCnf() const { NOT_BUILT(); }

std::shared_ptr<Conf::SkinLevelConf> SkinData::LevelConf() const { NOT_BUILT(); }

void SkinData::OnLevelChanged() { NOT_BUILT(); }

}  // namespace Inv
