/*
 * Defines the inventory-side model of a pet. PetItem extends Inv::Item with levels, stars and a
 * list of magics, and PetMagic holds one magic's id and level. Most of the interface is const: it
 * offers configuration rows as shared_ptr and derived numbers as int or float.
 */
#include "pets/PetItem.h"

namespace QelPet {

// Positions match the header numbers: None is 0, Main is 1, Candidacy1 is 4, and counting on
// brings Candidacy9 to 12.
DESCRIBE_ENUM(PetItem_EmbattleMode) {
  MEMBERS(None, Main, Sub1, Sub2, Candidacy1, Candidacy2, Candidacy3, Candidacy4, Candidacy5,
          Candidacy6, Candidacy7, Candidacy8, Candidacy9);
}

DESCRIBE(PetMagic) { FIELDS(magic_id, level); }

std::shared_ptr<Conf::MagRepressConf> PetMagic::Cnf() const { NOT_BUILT(); }

std::shared_ptr<Conf::MagRepressUpgradeConf> PetMagic::UpCnf() const { NOT_BUILT(); }

// Has the same return type as UpCnf, so the type does not tell a current row from a next one.
std::shared_ptr<Conf::MagRepressUpgradeConf> PetMagic::NextUpCnf() const { NOT_BUILT(); }

// The pet id and star are passed in because the fields listed for PetMagic hold only its own id
// and level.
void PetMagic::SetReleasedValue(const std::string& /*pet_id*/, int /*star*/) { NOT_BUILT(); }

std::string PetMagic::PropertyDesc() const { NOT_BUILT(); }

std::string PetMagic::PropertyDescEx() const { NOT_BUILT(); }

// star, pet_level, moshen_level and moshen_star are four separate progress values; do not use one
// to stand for another.
DESCRIBE(PetItem, Inv::Item) {
  FIELDS(pet_id, star, quality, evolution, magicList, pet_level, moshen_level, moshen_star,
         pet_exp);
}

// The parameter is the base type, so a PetItem is accepted too, but its pet-specific fields are
// reachable only after a cast.
void PetItem::CopyProperties(const Inv::Item& /*item*/) { NOT_BUILT(); }

std::shared_ptr<ItemConfig> PetItem::ItCf() const { NOT_BUILT(); }

// Setter overload of the const getter above; the argument is what selects it.
void PetItem::ItCf(const std::shared_ptr<ItemConfig>& /*row*/) { NOT_BUILT(); }

std::string PetItem::PropertyDesc(const std::string& /*spProp*/,
                                  const std::string& /*spLine*/) const {
  NOT_BUILT();
}

bool PetItem::IsGot(bool /*showMoshen*/) const { NOT_BUILT(); }

bool PetItem::CanCompoundMoshen() const { NOT_BUILT(); }

void PetItem::InitMagicReleased() { NOT_BUILT(); }

std::shared_ptr<PetMagic> PetItem::GetMagic(const std::string& /*magicId*/) const { NOT_BUILT(); }

// An int has no empty state, so absence cannot be told apart by type as it can with the pointer
// from GetMagic.
int PetItem::GetMagicLevel(const std::string& /*magicId*/) const { NOT_BUILT(); }

// Not among the fields listed for PetItem, so it is read through this method, unlike pet_level and
// moshen_level.
int PetItem::skill_level() const { NOT_BUILT(); }

// This and the configuration getters that follow return shared pointers. Each result can be empty
// by type, so test it before reading a column.
std::shared_ptr<Conf::PetConf> PetItem::Cnf() const { NOT_BUILT(); }

std::shared_ptr<Conf::PetUpgradeConf> PetItem::UpCnf() const { NOT_BUILT(); }

std::shared_ptr<Conf::PetMoshenConf> PetItem::MoshenCnf() const { NOT_BUILT(); }

std::shared_ptr<Conf::PetMoshenUpConf> PetItem::MoshenUpCnf() const { NOT_BUILT(); }

std::shared_ptr<Conf::PetSkillConf> PetItem::SkillCnf() const { NOT_BUILT(); }

std::shared_ptr<Conf::AttackExtraConf> PetItem::AtkExtraConf() const { NOT_BUILT(); }

std::shared_ptr<Conf::AttackExtraUpConf> PetItem::AtkExtraUpConf() const { NOT_BUILT(); }

// The caller names the level here, while AtkExtraUpConf takes none.
std::shared_ptr<Conf::AttackExtraUpConf> PetItem::AtkExtraNextUpConf(int /*nextLv*/) const {
  NOT_BUILT();
}

std::shared_ptr<PetStarConf> PetItem::StarCf() const { NOT_BUILT(); }

std::shared_ptr<PetStarUpgradeConf> PetItem::StarUpCf() const { NOT_BUILT(); }

bool PetItem::CanUpStar() const { NOT_BUILT(); }

std::shared_ptr<PetLevelConf> PetItem::LevelCf() const { NOT_BUILT(); }

// The level is an argument, so a caller can ask about a level other than the pet's own.
std::shared_ptr<PetLevelUpgradeConf> PetItem::GetLevelUpCf(int /*lv*/) const { NOT_BUILT(); }

int PetItem::MaxLevel() const { NOT_BUILT(); }

std::shared_ptr<PetMoshenLevelConf> PetItem::MoshenLevelCf() const { NOT_BUILT(); }

std::shared_ptr<PetMoshenStarConf> PetItem::MoshenStarCf() const { NOT_BUILT(); }

std::shared_ptr<PetMoshenStarUpgradeConf> PetItem::MoshenStarUpCf() const { NOT_BUILT(); }

float PetItem::SkillBuffDuration() const { NOT_BUILT(); }

float PetItem::SkillMagInterval() const { NOT_BUILT(); }

int PetItem::SkillAttackVal() const { NOT_BUILT(); }

int PetItem::SkillMultiAttackVal() const { NOT_BUILT(); }

// Returns int although SkillBuffDuration returns float, so a fraction is lost if a float is
// converted on the way out: 2.5 becomes 2.
int PetItem::BuffDurationVal() const { NOT_BUILT(); }

// Starts from an attack value supplied by the caller, unlike SkillAttackVal, which takes none.
int PetItem::GetRealSkillAtk(int /*atk*/) const { NOT_BUILT(); }

int PetItem::CustomSkillDamage() const { NOT_BUILT(); }

int PetItem::CustomUpSkillDamage() const { NOT_BUILT(); }

float PetItem::CustomSkillDuration() const { NOT_BUILT(); }

float PetItem::CustomUpSkillDuration() const { NOT_BUILT(); }

int PetItem::PetHeroRatio() const { NOT_BUILT(); }

int PetItem::HeroBaseHitPoints() const { NOT_BUILT(); }

int PetItem::HeroHitPoints() const { NOT_BUILT(); }

int PetItem::HeroBaseAttack() const { NOT_BUILT(); }

int PetItem::HeroFitnessAttack() const { NOT_BUILT(); }

int PetItem::HeroAttakVal() const { NOT_BUILT(); }

int PetItem::HeroArmorVal() const { NOT_BUILT(); }

int PetItem::HeroMoshenAttack() const { NOT_BUILT(); }

// Takes its base value as an argument, so the result depends on what the caller chose as base as
// well as on this pet.
int PetItem::GetHeroVal(int /*bsVal*/) const { NOT_BUILT(); }

// spProp and spLine are both strings and would compile if swapped. The order is the same as in
// PropertyDesc.
std::string PetItem::PropertyFitnessAndHp(const std::string& /*spProp*/,
                                          const std::string& /*spLine*/) const {
  NOT_BUILT();
}

bool PetItem::IsEquip() const { NOT_BUILT(); }

bool PetItem::IsDefense() const { NOT_BUILT(); }

// A raw character pointer can be null and must stay valid for the call. Choose this or the float
// version by the column's type, as an int result cannot carry a fraction.
int PetItem::GetMagicIntField(const char* /*column*/) const { NOT_BUILT(); }

float PetItem::GetMagicFloatField(const char* /*column*/) const { NOT_BUILT(); }

// One listed name equals the enclosing class; a scoped enum keeps the two apart.
DESCRIBE_ENUM(PetItem::EvolutionSk) { MEMBERS(None, PetItem, Moshen); }

}  // namespace QelPet
