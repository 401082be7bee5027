/*
 * Works out what an owned pet is worth from its id, level, stars and magics. Table rows are looked
 * up on first use and kept, and the figures for skill and hero are computed from them at each
 * call, with 0 where a row is missing. Magics take part only once SetReleasedValue has marked them
 * released, and their bonuses are read by column name. CopyProperties takes over new data and
 * drops rows that were chosen by the old values.
 */
#include "pets/collection/PetItem.h"

#include "config/core/Rows.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetItemConfManager.h"
#include "config/pets/PetMoshenConf.h"
#include "config/pets/PetRepressConfManager.h"
#include "config/units/MagRepressConf.h"
#include "inventory/items/ItemConfig.h"
#include "inventory/items/ResItem.h"
#include "l10n/LangMappingKeys.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerPetData.h"
#include "pets/collection/UpgradeItemConf.h"
#include "pets/skills/PetSkillConf.h"

using Conf::LangMappingKeys;

namespace QelPet {

DESCRIBE_ENUM(PetItem_EmbattleMode) {
  MEMBERS(None, Main, Sub1, Sub2, Candidacy1, Candidacy2, Candidacy3, Candidacy4, Candidacy5,
          Candidacy6, Candidacy7, Candidacy8, Candidacy9);
}

// The pet's id and the released flag are not described fields; SetReleasedValue has to fill them
// in.
DESCRIBE(PetMagic) { FIELDS(magic_id, level); }

std::shared_ptr<Conf::MagRepressConf> PetMagic::Cnf() const {
  // The search needs pet_id, so SetReleasedValue must have run. A search that finds nothing is
  // repeated at the next call.
  if (!mCfg) mCfg = Conf::PetRepressConfManager::Instance()->GetMagRerepessConf(pet_id, magic_id);
  return mCfg;
}

std::shared_ptr<Conf::MagRepressUpgradeConf> PetMagic::UpCnf() const {
  const auto row = Cnf();
  return row ? row->GetUpConf(level) : nullptr;
}

std::shared_ptr<Conf::MagRepressUpgradeConf> PetMagic::NextUpCnf() const {
  const auto row = Cnf();
  return row ? row->GetUpConf(level + 1) : nullptr;
}

void PetMagic::SetReleasedValue(const std::string& pet_id, int star) {
  // The row belongs to one pet, so it is dropped before Cnf() below searches with the new id.
  if (this->pet_id != pet_id) mCfg = nullptr;
  this->pet_id = pet_id;
  // With required_star 3 the magic is released at 3 stars and not at 2; without a row it never is.
  mIsReleased = Cnf() && star >= Cnf()->required_star;
}

std::string PetMagic::PropertyDesc() const {
  // The level is padded to two digits, so level 7 ends the key in _07.
  return LangMappingKeys::GetString(
      text::format("Pet_UI_Info_{0}_{1}_{2:D2}", {pet_id, magic_id, level}));
}

// Walks through the columns of the upgrade row and writes a line for each positive number except
// the level. The text key comes from the column name, as pet_fmt_hero_ratio does from hero_ratio,
// so a new numeric column needs a text of its own.
std::string PetMagic::PropertyDescEx(const std::string& spLine) const {
  const auto row = UpCnf();
  std::vector<std::string> lines;
  for (const Field& column : typeOf<Conf::MagRepressUpgradeConf>().fields) {
    const Value bonus = row && column.name != "level" ? column.get(row.get()) : Value();
    if (!bonus.isNumber() || bonus.as<float>() <= 0) continue;
    const std::string form = LangMappingKeys::GetString("pet_fmt_" + column.name);
    lines.push_back(text::format(form, {bonus.as<float>()}));
  }
  // A magic without positive numbers, or without a row, still gets one line.
  if (lines.empty()) lines.push_back(LangMappingKeys::GetString("pet_fmt_enable_skill"));
  return text::join(lines, spLine);
}

DESCRIBE(PetItem, Inv::Item) {
  FIELDS(pet_id, star, quality, evolution, magicList, pet_level, moshen_level, moshen_star,
         pet_exp);
}

// The base part is copied first, because CopyMagics then judges the magics by this pet's id and
// star. The rows are dropped last and are found again when next asked for.
void PetItem::CopyProperties(const Inv::Item& item) {
  Inv::Item::CopyProperties(item);
  if (const auto* const pet = dynamic_cast<const PetItem*>(&item)) CopyMagics(*pet);
  mCfg = nullptr;
  mUpCfg = nullptr;
  mMoshenCfg = nullptr;
  mMoshenUpCfg = nullptr;
  mSkillCfg = nullptr;
  mAtkExtraCfg = nullptr;
}

// Magics that were not known yet become the pet's own.
void PetItem::CopyMagics(const PetItem& item) {
  for (const std::shared_ptr<PetMagic>& told : item.magicList) {
    std::shared_ptr<PetMagic> magic = GetMagic(told->magic_id);
    // The other item's object is put in the list itself, so both pets share it from then on.
    // Magics that the other item does not mention stay.
    if (!magic) magic = magicList.emplace_back(told);
    magic->level = told->level;
    magic->SetReleasedValue(pet_id, star);
  }
}

std::shared_ptr<ItemConfig> PetItem::ItCf() const {
  if (!mItCfg) mItCfg = Conf::PetItemConfManager::Instance()->GetPetItemConf(pet_id);
  return mItCfg;
}

// PropertyFitnessAndHp closes each of its entries with spLine, so the joined entries can follow
// directly. Values of 0 get no entry.
std::string PetItem::PropertyDesc(const std::string& spProp, const std::string& spLine) const {
  std::vector<std::string> entries;
  const auto add = [&](const char* key, int value) {
    if (value != 0)
      entries.push_back(LangMappingKeys::GetString(key) + spProp + std::to_string(value));
  };
  add("ITT_ARMOR", HeroArmorVal());
  add("ITT_PetHeroAttack", MagHeroAtk());
  return PropertyFitnessAndHp(spProp, spLine) + text::join(entries, spLine);
}

bool PetItem::IsGot(bool showMoshen) const { return !IsSample() && (!showMoshen || IsMoshen()); }

// Needs the items, the resources and the pet level together; a pet without a compound row can
// never do it.
bool PetItem::CanCompoundMoshen() const {
  const auto row = Conf::PetItemConfManager::Instance()->GetMoshenCompoundConf(pet_id);
  if (!row) return false;
  PetManager* const pets = PetManager::Instance();
  return pets->IsRequiredItemEnough(row->RequiredItems()) &&
         pets->IsRequiredResEnough(row->RequiredRes()) && pet_level >= row->required_item_level;
}

// Magics start as not released and add nothing until this has run. It has to run again when star
// changes.
void PetItem::InitMagicReleased() {
  for (const std::shared_ptr<PetMagic>& magic : magicList) magic->SetReleasedValue(pet_id, star);
}

std::shared_ptr<PetMagic> PetItem::GetMagic(const std::string& magicId) const {
  return Conf::FirstRow(magicList, &PetMagic::magic_id, magicId);
}

int PetItem::GetMagicLevel(const std::string& magicId) const {
  const auto magic = GetMagic(magicId);
  return magic ? magic->level : 0;
}

// The first magic in the list stands for the skill.
int PetItem::skill_level() const { return magicList.empty() ? 0 : magicList.front()->level; }

std::shared_ptr<Conf::PetConf> PetItem::Cnf() const {
  if (!mCfg) mCfg = Conf::PetConfManager::Instance()->GetConf(pet_id, false);
  return mCfg;
}

std::shared_ptr<Conf::PetUpgradeConf> PetItem::UpCnf() const {
  // The row is that of pet_level at the first successful search and stays until CopyProperties
  // drops it.
  if (!mUpCfg && Cnf()) mUpCfg = Cnf()->GetUpgradeConf(pet_level);
  return mUpCfg;
}

std::shared_ptr<Conf::PetMoshenConf> PetItem::MoshenCnf() const {
  if (!mMoshenCfg) mMoshenCfg = Conf::PetConfManager::Instance()->GetMoshenConf(pet_id);
  return mMoshenCfg;
}

std::shared_ptr<Conf::PetMoshenUpConf> PetItem::MoshenUpCnf() const {
  // Kept like the row in UpCnf, but chosen by moshen_level.
  if (!mMoshenUpCfg && MoshenCnf()) mMoshenUpCfg = MoshenCnf()->GetUpgradeConf(moshen_level);
  return mMoshenUpCfg;
}

std::shared_ptr<Conf::PetSkillConf> PetItem::SkillCnf() const {
  if (!mSkillCfg && Cnf())
    mSkillCfg = Conf::PetConfManager::Instance()->GetSkillConf(Cnf()->skill_id_1, false);
  return mSkillCfg;
}

std::shared_ptr<Conf::AttackExtraConf> PetItem::AtkExtraConf() const {
  if (!mAtkExtraCfg)
    mAtkExtraCfg = Conf::PetRepressConfManager::Instance()->GetAttackExtraConf(pet_id);
  return mAtkExtraCfg;
}

std::shared_ptr<Conf::AttackExtraUpConf> PetItem::AtkExtraUpConf() const {
  // Only the table is kept, not the row, so this follows pet_level at once.
  return AtkExtraNextUpConf(pet_level);
}

std::shared_ptr<Conf::AttackExtraUpConf> PetItem::AtkExtraNextUpConf(int nextLv) const {
  const auto row = AtkExtraConf();
  return row ? row->GetUpConf(nextLv) : nullptr;
}

std::shared_ptr<PetStarConf> PetItem::StarCf() const {
  if (!mStarCfg) mStarCfg = Conf::PetItemConfManager::Instance()->GetStarConf(pet_id);
  return mStarCfg;
}

std::shared_ptr<PetStarUpgradeConf> PetItem::StarUpCf() const {
  // Chosen by the star at the first successful search; ClearStarUpCfg makes the next call search
  // again.
  if (!mStarUpCfg && StarCf()) mStarUpCfg = StarCf()->UpCf(star);
  return mStarUpCfg;
}

// A pet already at max_level gets false, as does one without a star table.
bool PetItem::CanUpStar() const { return StarCf() && star < StarCf()->max_level; }

std::shared_ptr<PetLevelConf> PetItem::LevelCf() const {
  if (!mLvCfg) mLvCfg = Conf::PetItemConfManager::Instance()->GetLevelConf(pet_id);
  return mLvCfg;
}

std::shared_ptr<PetLevelUpgradeConf> PetItem::GetLevelUpCf(int lv) const {
  const auto table = LevelCf();
  return table ? table->GetUpConf(lv) : nullptr;
}

// Finds the highest level that the present star allows. If levels 10, 20 and 30 require 0, 1 and 2
// stars, a pet with 1 star gets 20. All rows are read, so their order does not matter; without a
// table the result is 0.
int PetItem::MaxLevel() const {
  int highest = 0;
  const auto table = LevelCf();
  if (!table) return highest;
  for (const std::shared_ptr<PetLevelUpgradeConf>& row : table->upgrade_cfgs) {
    if (row->required_star <= star) highest = std::max(highest, row->level);
  }
  return highest;
}

std::shared_ptr<PetMoshenLevelConf> PetItem::MoshenLevelCf() const {
  if (!mMoshenLvCfg)
    mMoshenLvCfg = Conf::PetItemConfManager::Instance()->GetMoshenLevelConf(pet_id);
  return mMoshenLvCfg;
}

std::shared_ptr<PetMoshenStarConf> PetItem::MoshenStarCf() const {
  if (!mMoshenStarCfg)
    mMoshenStarCfg = Conf::PetItemConfManager::Instance()->GetMoshenStarConf(pet_id);
  return mMoshenStarCfg;
}

std::shared_ptr<PetMoshenStarUpgradeConf> PetItem::MoshenStarUpCf() const {
  // Chosen by moshen_star and kept until ClearMoshenStarUpCfg.
  if (!mMoshenStarUpCfg && MoshenStarCf())
    mMoshenStarUpCfg = MoshenStarCf()->GetUpConf(moshen_star);
  return mMoshenStarUpCfg;
}

float PetItem::SkillBuffDuration() const {
  const auto row = SkillCnf();
  // The time that all ticks take together: 6 ticks at an interval of 0.5 make 3.
  return row ? row->skill_interval * float(row->skill_times) : 0;
}

float PetItem::SkillMagInterval() const {
  const auto row = SkillCnf();
  // An interval of 10 with a magic reduction of 1.5 gives 8.5.
  return row ? row->interval - MagReduceInterval() : 0;
}

int PetItem::SkillAttackVal() const {
  const auto row = SkillCnf();
  return row ? row->attackValue : 0;
}

int PetItem::SkillMultiAttackVal() const {
  const auto row = SkillCnf();
  // The sum over all ticks before any magic rate: 20 a tick and 5 ticks make 100.
  return row ? row->skill_atk * row->skill_times : 0;
}

int PetItem::BuffDurationVal() const {
  return num::toInt(SkillBuffDuration() + MagicBuffDuration());
}

int PetItem::GetRealSkillAtk(int atk) const {
  const int rate = MagicAttackRate();
  // The rate is a percentage on top: 80 with a rate of 25 becomes 125 * 80 / 100 = 100. A rate
  // below 1 leaves the attack as it is.
  return rate < 1 ? atk : num::toInt(float(rate + 100) * float(atk) / 100.0f);
}

int PetItem::CustomSkillDamage() const {
  const auto row = SkillCnf();
  // The row does the sum and is given this pet to take its values from.
  return row ? row->CustomSkillDamage(*this) : 0;
}

int PetItem::CustomUpSkillDamage() const {
  const auto row = SkillCnf();
  return row ? row->CustomUpSkillDamage(*this) : 0;
}

float PetItem::CustomSkillDuration() const {
  const auto row = SkillCnf();
  return row ? row->CustomSkillDuration(*this) : 0;
}

float PetItem::CustomUpSkillDuration() const {
  const auto row = SkillCnf();
  return row ? row->CustomUpSkillDuration(*this) : 0;
}

int PetItem::PetHeroRatio() const {
  const auto row = UpCnf();
  const int magic = MagicHeroRate();
  // A magic's ratio replaces that of the level row and is not added to it: 150 from a magic and
  // 100 from the row give 150.
  return magic >= 1 ? magic : row ? row->hero_ratio : 0;
}

int PetItem::HeroBaseHitPoints() const {
  const auto row = UpCnf();
  const auto stars = star >= 1 ? StarUpCf() : nullptr;
  // The star bonus grows with the level: 500 hit points, extra_hp 3 and level 20 give 560. A pet
  // with no star gets the row's value alone.
  return (row ? row->hitPoints : 0) + (stars ? stars->extra_hp * pet_level : 0);
}

int PetItem::HeroHitPoints() const { return GetHeroVal(HeroBaseHitPoints()); }

int PetItem::HeroBaseAttack() const {
  const auto row = UpCnf();
  return row ? row->attackValue : 0;
}

int PetItem::HeroFitnessAttack() const { return GetHeroVal(HeroBaseAttack()); }

// The magic's attack is added after the ratio, so the ratio does not scale it: a base of 200 at
// ratio 50 plus 30 gives 130.
int PetItem::HeroAttakVal() const { return HeroFitnessAttack() + MagHeroAtk(); }

int PetItem::HeroArmorVal() const {
  const auto row = UpCnf();
  return GetHeroVal(row ? row->armorValue : 0);
}

int PetItem::HeroMoshenAttack() const {
  const auto row = MoshenUpCnf();
  const auto stars = MoshenStarUpCf();
  const int attack = row ? row->attackValue : 0;
  // prop_times is a percentage and the division drops the rest: 125 at 150 gives 187. The hero
  // ratio plays no part here.
  return stars ? attack * stars->prop_times / 100 : attack;
}

int PetItem::GetHeroVal(int bsVal) const {
  // Rounds up: 55 at ratio 30 is 16.5 and becomes 17. With neither a magic ratio nor a level row
  // the ratio is 0, and so is the result.
  return num::toInt(std::ceil(float(bsVal * PetHeroRatio()) / 100.0f));
}

std::string PetItem::PropertyFitnessAndHp(const std::string& spProp,
                                          const std::string& spLine) const {
  std::string lines;
  const auto add = [&](const char* key, int value) {
    if (value == 0) return;
    // The separator follows each entry, the last one too; PropertyDesc relies on that.
    lines += LangMappingKeys::GetString(key) + spProp + std::to_string(value) + spLine;
  };
  add("ITT_DAMAGE", HeroFitnessAttack());
  add("ITT_HP", HeroHitPoints());
  return lines;
}

bool PetItem::IsEquip() const {
  return PetManager::Instance()->GetEquipPetByPet(pet_id) != nullptr;
}

bool PetItem::IsDefense() const {
  return PetManager::Instance()->GetDefensePetByPet(pet_id, true) != nullptr;
}

int PetItem::GetMagicIntField(const char* column) const {
  return num::toInt(GetMagicFloatField(column));
}

// Reads one column from the magics' upgrade rows by its name. The first released magic with a
// positive value wins and values are not added up: 0, 5 and 8 in list order give 5. An unknown
// column name gives 0 without any notice.
float PetItem::GetMagicFloatField(const char* column) const {
  const Field* const field = typeOf<Conf::MagRepressUpgradeConf>().field(column);
  if (!field) return 0;
  for (const std::shared_ptr<PetMagic>& magic : magicList) {
    const auto row = magic->IsReleased() ? magic->UpCnf() : nullptr;
    const float bonus = row ? field->get(row.get()).as<float>() : 0;
    if (bonus > 0) return bonus;
  }
  return 0;
}

DESCRIBE_ENUM(PetItem::EvolutionSk) { MEMBERS(None, PetItem, Moshen); }

}  // namespace QelPet
