// The battle values of a hero, by source.
#include "config/core/GameSettingsConfManager.h"
#include "config/items/EquipmentConf.h"
#include "config/items/ItemConfManager.h"
#include "config/items/ItemSkillLevelConf.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "config/units/HeroItemConfManager.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"
#include "heroes/data/HeroData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/items/Equipment.h"
#include "pets/collection/PetItem.h"

namespace {

std::shared_ptr<Conf::HeroConf> rowOf(const HeroData& hero) {
  return Conf::HeroConfManager::Instance()->GetConf(static_cast<QELObjectID>(hero.objectID));
}

// Of a hero's level; one outside the table reads like the nearest that is in it.
Conf::HeroUpgradeConf levelOf(const HeroData& hero) {
  const auto row = rowOf(hero);
  // An unknown hero or an empty table gives a default row, so the callers need no check for null.
  if (!row || row->upgradeData.empty()) return {};
  return *row->upgradeData.level(hero.level);
}

// Adds up one attribute over all worn items that are valid, and over every benefit of each, so an
// item that carries the attribute twice counts twice. Without the item system the sum is 0,
// whatever the hero wears.
int equipmentSum(const HeroData& hero, EConfig::Attrs attribute) {
  if (!Conf::GameSettingsConfManager::Instance()->hasItemSystem()) return 0;
  int sum = 0;
  for (const std::shared_ptr<Inv::Item>& item : *hero.equipment_list) {
    const auto worn = std::dynamic_pointer_cast<Inv::Equipment>(item);
    if (!worn || !worn->IsValid()) continue;
    for (const auto& benefit : worn->Benefits()) {
      // Made whole before it is added, so fractions of several benefits do not pile up.
      if (benefit->att == attribute) sum += num::toInt(benefit->TVal());
    }
  }
  return sum;
}

struct ArtifactSkill {
  int skill = 0, item = 0;  // levels
};

// Of the first artifact that lifts the hero's skill.
ArtifactSkill artifactSkill(const HeroData& hero) {
  for (const std::shared_ptr<Inv::Item>& item : *hero.equipment_list) {
    if (!item || !std::dynamic_pointer_cast<Conf::ArtifactConf>(item->ItCf())) continue;
    const auto row =
        Conf::ItemConfManager::Instance()->GetEquipmentSkillConf(item->item_code, item->level);
    // Later artifacts are ignored once one qualifies. An artifact with no row for its level, or
    // whose row does not affect the skill, is passed over and the search goes on.
    if (row && row->skill_affected > 0) return {row->skill_level, item->level};
  }
  return {};
}

}  // namespace

int HeroData::BaseHp() const { return levelOf(*this).hitPoints; }

int HeroData::BaseAtk() const { return levelOf(*this).attackValue; }

int HeroData::EquipHp() const { return equipmentSum(*this, EConfig::Attrs::hp); }

int HeroData::EquipAtk() const { return equipmentSum(*this, EConfig::Attrs::hit); }

int HeroData::PetHp() const {
  const auto pet = PItem();
  // A pet without a row for its level adds nothing.
  return pet && pet->UpCnf() ? pet->HeroHitPoints() : 0;
}

int HeroData::PetAtk() const {
  const auto pet = PItem();
  return pet && pet->UpCnf() ? pet->HeroAttakVal() : 0;
}

int HeroData::BlessHp() const {
  const int base = BaseHp();
  // The manager returns the base with the blessing in it, so the base is taken off again to leave
  // the share alone: 1100 returned for a base of 1000 gives 100.
  return BlessingItemManager::Instance()->AddBlessingHPEx(objectID, uniqueID, IsAttacker(), base) -
         base;
}

int HeroData::BlessAtk() const {
  const int base = BaseAtk();
  return BlessingItemManager::Instance()->AddBlessingAttackEx(objectID, uniqueID, IsAttacker(),
                                                              base) -
         base;
}

int HeroData::StarHp() const {
  const auto row = GetStarUpConf(star);
  return row ? row->extra_hp : 0;
}

int HeroData::StarAtk() const {
  const auto row = GetStarUpConf(star);
  return row ? row->extra_atk : 0;
}

// The blessing is worked out from the base alone, not from equipment, pet or stars. Base 1000,
// equipment 200, pet 50, blessing 100 and stars 30 make 1380.
int HeroData::BattleHp() const { return BaseHp() + EquipHp() + PetHp() + BlessHp() + StarHp(); }

int HeroData::BattleAtk() const {
  return BaseAtk() + EquipAtk() + PetAtk() + BlessAtk() + StarAtk();
}

// Reads the same field as BaseHp and leaves out all other sources; ReInitProperties stores it.
int HeroData::TotalHp() const { return levelOf(*this).hitPoints; }

int HeroData::UpgradeExp() const { return levelOf(*this).upgradeExp; }

int HeroData::SkillLevel() const { return artifactSkill(*this).skill; }

// Comes from the same artifact as SkillLevel, since both run the same search.
int HeroData::SkillItemLevel() const { return artifactSkill(*this).item; }

bool HeroData::IsManualSkill() const {
  const auto row = rowOf(*this);
  return row && row->manual_skill > 0;
}

int HeroData::SkillSupportVal() const {
  const auto row = rowOf(*this);
  const auto skill = Conf::HeroSkillConfManager::Instance()->followSupport;
  // Only a hero whose skill is FollowSupport gives a flat value. The check for an empty table has
  // to come before level(), whose result is used without a check.
  if (!row || row->skillID != QELSkillID::FollowSupport || !skill || skill->upgradeData.empty())
    return 0;
  return skill->upgradeData.level(SkillLevel())->attackValue;
}

// May give none; both support values are then 0, so such a follower adds no percentage.
static std::shared_ptr<Conf::HeroFollowRestrictionConf> followRow(const HeroData& hero) {
  return Conf::HeroConfManager::Instance()->GetFollowRestrictionConf(
      static_cast<QELObjectID>(hero.objectID));
}

int HeroData::BaseSupportHpVal() const {
  const auto row = followRow(*this);
  return row ? row->hp_ratio : 0;
}

int HeroData::BaseSupportAtkVal() const {
  const auto row = followRow(*this);
  return row ? row->atk_ratio : 0;
}
