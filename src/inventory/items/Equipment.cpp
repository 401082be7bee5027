/*
 * Answers what heroes may wear, at what level and with what gain, by joining an item's own state
 * with its table rows. Equipment casts the row of Item to EquipmentConf, while SkinData uses
 * SkinConf and keeps a second, cached row from the skin tables. Missing rows lead to false, null,
 * zero or the item's own code instead of an error. SetValid has to be called when the wearer or
 * the hero's level changes, because IsValid only repeats its last result for items outside the
 * bag.
 */
#include "inventory/items/Equipment.h"

#include "config/items/ItemConfManager.h"
#include "config/items/ItemSkillLevelConf.h"
#include "config/items/NewQualityConf.h"
#include "config/items/SkinConf.h"
#include "config/items/SkinConfManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/cSkinType.h"

namespace Inv {

using Conf::EquipmentConf;
using Conf::ItemConfManager;
using Conf::SkinConfManager;

// Null both when the item has no row and when its row is of another class, so callers need just
// one check.
static std::shared_ptr<EquipmentConf> rowOf(const Item& item) {
  return std::dynamic_pointer_cast<EquipmentConf>(item.ItCf());
}

DESCRIBE(Equipment, Item) { FIELDS(display_code); }

// Lying in the bag makes an item valid, and this is remembered: once it is moved to a hero it
// stays valid until SetValid decides again.
bool Equipment::IsValid() const {
  if (place == InTheBag) mValid = true;
  return mValid;
}

// CanDecomposed gives the same answer, so a change here also changes what may be taken apart.
bool Equipment::CanEnhanced() const {
  const auto row = rowOf(*this);
  return row && row->eq_type != int(Conf::cEquipSk::Skin);
}

// Only rows of the Skin type are matched to a hero here; for other equipment the answer is false.
bool Equipment::IsHeroCanEquip(int hid) const {
  const auto row = rowOf(*this);
  return row && row->eq_type == int(Conf::cEquipSk::Skin) &&
         row->IsHeroCanEquip(static_cast<QELObjectID>(hid));
}

// An item in the bag, or one without a row, is valid for any hero. Otherwise, with a requirement
// of 20, a hero of level 19 makes it invalid and one of level 20 valid.
void Equipment::SetValid(const HeroData& hero) {
  const auto row = place == InTheBag ? nullptr : rowOf(*this);
  mValid = !row || hero.level >= row->level_requirement;
}

// The effect follows the look: a display_code takes the place of the item's own code, but the
// level is still the item's.
std::shared_ptr<Conf::ItemEffectUpgradeConf> Equipment::CfxUpConf() const {
  return SkinConfManager::Instance()->GetEffectUpgradeConf(
      display_code.empty() ? item_code : display_code, level);
}

// Quality alone does not pick the row; artifacts are told apart by is_artifact.
std::shared_ptr<Conf::NewQualityConf> Equipment::NewQtConf() const {
  const auto row = rowOf(*this);
  return row ? ItemConfManager::Instance()->GetQualityConf(row->quality, row->is_artifact)
             : nullptr;
}

std::shared_ptr<Conf::NewQualityUpgradeConf> Equipment::QtPreUpConf() const {
  const auto row = NewQtConf();
  return row ? row->GetUpConf(level) : nullptr;
}

// For an item of level 4 this asks for the row of level 5, and QtPreUpConf for that of level 4.
std::shared_ptr<Conf::NewQualityUpgradeConf> Equipment::QtUpConf() const {
  const auto row = NewQtConf();
  return row ? row->GetUpConf(level + 1) : nullptr;
}

DESCRIBE(Artifact, Equipment, ISacrifice) { FIELDS(exp); }

bool Artifact::HasItemCfx() const {
  const auto row = ItCf();
  return row && row->quality >= EConfig::QType::blue && place == InTheHero;
}

// Zero means that there is no row for this code and level, so check for it before dividing by it.
int Artifact::GetUpgradeExp() const {
  const auto row = ItemConfManager::Instance()->GetEquipmentSkillConf(item_code, level);
  return row ? row->upgrade_exp : 0;
}

DESCRIBE(SkinData, Equipment, ISacrifice) {
  FIELDS(exp, extra_atk, extra_hp, extra_speed, hero_id, drop_level);
}

static std::shared_ptr<Conf::SkinConf> skinRowOf(const Item& item) {
  return std::dynamic_pointer_cast<Conf::SkinConf>(item.ItCf());
}

bool SkinData::CanEquip() const {
  const auto row = skinRowOf(*this);
  return row && row->skin_type == int(QuvData::cSkinType::Skin);
}

bool SkinData::IsHeroCanEquip(int hid) const {
  const auto row = skinRowOf(*this);
  return row && row->IsHeroCanEquip(static_cast<QELObjectID>(hid));
}

// Starts from the benefits of the row and sets the extras on top. BenefitOf adds an entry when the
// row has none for that attribute, so an extra also counts alone. The list holds copies, which
// leaves the table untouched.
Item::BenefitList SkinData::CalculateBenefits() const {
  BenefitList list = Item::CalculateBenefits();
  if (extra_hp > 0) BenefitOf(list, EConfig::Attrs::hp)->extraVal = float(extra_hp);
  if (extra_atk > 0) BenefitOf(list, EConfig::Attrs::hit)->extraVal = float(extra_atk);
  if (extra_speed >= 1) {
    // The speed is kept in hundredths: 150 becomes 1.5.
    BenefitOf(list, EConfig::Attrs::speed)->extraVal = float(extra_speed) / 100.0f;
  }
  return list;
}

// Souls and books stand for something else and give the code of their target; other skins give
// their own.
std::string SkinData::TgtHeroCode() const {
  const auto row = skinRowOf(*this);
  if (row && row->skin_type == int(QuvData::cSkinType::Soul)) return row->tgt_skin_id;
  if (row && row->skin_type == int(QuvData::cSkinType::Book)) return row->tgt_item_code;
  return item_code;
}

int SkinData::GetUpgradeExp() const {
  const auto row = LevelConf();
  return row ? row->upgrade_exp : 0;
}

// Kept after the first successful lookup, so a later change of item_code is not noticed. A failed
// lookup is tried again on the next call.
std::shared_ptr<Conf::SkinConf> SkinData::SkinCnf() const {
  if (!mSkinCnf) mSkinCnf = SkinConfManager::Instance()->GetConf(item_code);
  return mSkinCnf;
}

// Only the skin's row is cached; the level is looked up each time, since it can change.
std::shared_ptr<Conf::SkinLevelConf> SkinData::LevelConf() const {
  const auto row = SkinCnf();
  return row ? row->GetLevelConf(level) : nullptr;
}

}  // namespace Inv
