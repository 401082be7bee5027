// A pet that the player owns: its level, stars and magics, and all that follows from them for the
// pet's skill and for the hero that it accompanies. In battle PetData stands for it.
#pragma once

#include "inventory/items/Item.h"

struct ItemConfig;

namespace Conf {
struct AttackExtraConf;
struct AttackExtraUpConf;
struct MagRepressConf;
struct MagRepressUpgradeConf;
struct PetConf;
struct PetMoshenConf;
struct PetMoshenUpConf;
struct PetSkillConf;
struct PetUpgradeConf;
}  // namespace Conf

namespace QelPet {

struct PetLevelConf;
struct PetLevelUpgradeConf;
struct PetMoshenLevelConf;
struct PetMoshenStarConf;
struct PetMoshenStarUpgradeConf;
struct PetStarConf;
struct PetStarUpgradeConf;

// Where a pet stands in the line-up. A pet starts at None and is moved with the EmMode setter.
enum class PetItem_EmbattleMode : int {
  None = 0,
  Main = 1,
  Sub1 = 2,
  Sub2 = 3,
  Candidacy1 = 4,
  Candidacy2 = 5,
  Candidacy3 = 6,
  Candidacy4 = 7,
  Candidacy5 = 8,
  Candidacy6 = 9,
  Candidacy7 = 10,
  Candidacy8 = 11,
  Candidacy9 = 12
};

// One magic of a pet, with its level. It learns which pet it belongs to through SetReleasedValue;
// before that it has no pet id to find its row with and counts as not released.
struct PetMagic {
  std::string magic_id;
  int level = 0;

  std::shared_ptr<Conf::MagRepressConf> Cnf() const;
  std::shared_ptr<Conf::MagRepressUpgradeConf> UpCnf() const;
  // Asks for the row one level up, so that the next step can be shown beside the present one.
  std::shared_ptr<Conf::MagRepressUpgradeConf> NextUpCnf() const;
  // To be called again whenever the pet or its star changes, since the flag is stored and not
  // worked out on reading.
  void SetReleasedValue(const std::string& pet_id, int star);
  bool IsReleased() const { return mIsReleased; }
  std::string PropertyDesc() const;
  std::string PropertyDescEx(const std::string& spLine) const;  // a line for each effect

 private:
  std::string pet_id;
  bool mIsReleased = false;  // at the present star
  // Mutable so that the const getter can fill it on first use; dropped when the pet id changes.
  mutable std::shared_ptr<Conf::MagRepressConf> mCfg;
  DESCRIBED(PetMagic)
};

// Combines stored values with table rows. The values are public, but several rows are kept once
// found, so whoever changes a level or star directly has to see that the row chosen by it is
// dropped too.
struct PetItem : Inv::Item {
  using EmbattleMode = PetItem_EmbattleMode;
  // Numbers for the evolution field, which is a plain int.
  enum class EvolutionSk : int { None = 0, PetItem = 1, Moshen = 2 };

  std::string pet_id;
  int star = 0;
  int quality = 0;
  int evolution = 0;  // EvolutionSk
  // The order counts: skill_level reads the first entry, and a bonus comes from the first released
  // magic that has it.
  std::vector<std::shared_ptr<PetMagic>> magicList;
  int pet_level = 0;
  int moshen_level = 0, moshen_star = 0;
  int pet_exp = 0;

  using Inv::Item::ItCf;
  // An item that is not a PetItem brings no magics, but the kept rows are dropped all the same.
  void CopyProperties(const Inv::Item& item) override;
  std::shared_ptr<ItemConfig> ItCf() const override;
  std::string PropertyDesc(const std::string& spProp, const std::string& spLine) const override;

  EmbattleMode EmMode() const { return emMode; }
  void EmMode(EmbattleMode mode) { emMode = mode; }
  // True from EvolutionSk::Moshen on; a value of 1 is still false.
  bool IsMoshen() const { return evolution > 1; }
  // Shown one lower than stored: 5 shows as 4, and both 1 and 0 show as 0.
  int MoshenDisplayLevel() const { return std::max(moshen_level - 1, 0); }
  // With showMoshen the pet must have evolved as well as be owned; without it, being no sample is
  // enough.
  bool IsGot(bool showMoshen) const;
  bool CanCompoundPet() const { return true; }
  bool CanCompoundMoshen() const;
  void InitMagicReleased();
  std::shared_ptr<PetMagic> GetMagic(const std::string& magicId) const;
  std::shared_ptr<PetMagic> GetPetMagic(const std::string& id) const { return GetMagic(id); }
  // 0 when the pet does not have the magic.
  int GetMagicLevel(const std::string& magicId) const;
  int skill_level() const;

  // Table rows, looked up once.
  std::shared_ptr<Conf::PetConf> Cnf() const;
  std::shared_ptr<Conf::PetUpgradeConf> UpCnf() const;
  std::shared_ptr<Conf::PetMoshenConf> MoshenCnf() const;
  std::shared_ptr<Conf::PetMoshenUpConf> MoshenUpCnf() const;
  std::shared_ptr<Conf::PetSkillConf> SkillCnf() const;
  std::shared_ptr<Conf::AttackExtraConf> AtkExtraConf() const;
  std::shared_ptr<Conf::AttackExtraUpConf> AtkExtraUpConf() const;
  // Takes the level as an argument, so a level that the pet has not reached can be asked for.
  std::shared_ptr<Conf::AttackExtraUpConf> AtkExtraNextUpConf(int nextLv) const;
  std::shared_ptr<PetStarConf> StarCf() const;
  std::shared_ptr<PetStarUpgradeConf> StarUpCf() const;
  // To be called after star changes; otherwise StarUpCf, and with it the hero's hit points, goes
  // on using the row of the former star.
  void ClearStarUpCfg() { mStarUpCfg.reset(); }
  bool CanUpStar() const;
  std::shared_ptr<PetLevelConf> LevelCf() const;
  std::shared_ptr<PetLevelUpgradeConf> GetLevelUpCf(int lv) const;
  // Searches at each call, so it needs no clearing when pet_level changes.
  std::shared_ptr<PetLevelUpgradeConf> LevelUpCf() const { return GetLevelUpCf(pet_level); }
  int MaxLevel() const;
  std::shared_ptr<PetMoshenLevelConf> MoshenLevelCf() const;
  std::shared_ptr<PetMoshenStarConf> MoshenStarCf() const;
  std::shared_ptr<PetMoshenStarUpgradeConf> MoshenStarUpCf() const;
  // The same for moshen_star, whose row HeroMoshenAttack uses.
  void ClearMoshenStarUpCfg() { mMoshenStarUpCfg.reset(); }

  // Of its skill.
  float SkillBuffDuration() const;
  float SkillMagInterval() const;
  int SkillAttackVal() const;
  // Damage of all ticks together, without the magics' attack rate; GetRealSkillAtk applies that
  // rate to a given attack.
  int SkillMultiAttackVal() const;
  // The skill's own duration plus what a magic adds, as a whole number.
  int BuffDurationVal() const;
  int GetRealSkillAtk(int atk) const;
  int CustomSkillDamage() const;
  int CustomUpSkillDamage() const;
  float CustomSkillDuration() const;
  float CustomUpSkillDuration() const;

  // What its magics add.
  int MagicHeroRate() const { return GetMagicIntField(cMagHeroKey); }
  // A flat amount, which HeroAttakVal adds after the ratio.
  int MagHeroAtk() const { return GetMagicIntField(cMagHeroAtkKey); }
  int SkillMagHeroAtk() const { return MagHeroAtk(); }
  int MagicBuffTimes() const { return GetMagicIntField(cBuffTimesKey); }
  float MagicBuffDuration() const { return GetMagicFloatField(cBuffDurationKey); }
  int MagicBuffAtkRate() const { return GetMagicIntField(cBuffAtkRateKey); }
  float MagicSkillDuration() const { return GetMagicFloatField(cSkillDurationKey); }
  int MagicReduceRate() const { return GetMagicIntField(cMagRateCdKey); }
  float MagicReduceCd() const { return GetMagicFloatField(cMagReduceCdKey); }
  float MagicKillCd() const { return GetMagicFloatField(cMagKillCdKey); }
  // A percentage on top of the skill's attack: 25 means 125 of 100.
  int MagicAttackRate() const { return GetMagicIntField(cMagAtkRateKey); }
  float MagReduceInterval() const { return GetMagicFloatField(cMagReduceIntervalKey); }

  // What the hero gets from it.
  int PetHeroRatio() const;
  // The base values are those before the hero ratio; the methods without Base in their names apply
  // it through GetHeroVal.
  int HeroBaseHitPoints() const;
  int HeroHitPoints() const;
  int HeroBaseAttack() const;
  int HeroFitnessAttack() const;
  int HeroAttakVal() const;
  int HeroArmorVal() const;
  int HeroMoshenAttack() const;
  // Applies the hero ratio as a percentage and rounds up, so a small positive share still counts
  // as 1.
  int GetHeroVal(int bsVal) const;
  std::string PropertyFitnessAndHp(const std::string& spProp, const std::string& spLine) const;

  bool IsEquip() const;
  bool IsDefense() const;

 private:
  // These keys must match field names of MagRepressUpgradeConf letter for letter, as the columns
  // are found by name at run time. A key that matches none makes its bonus 0.
  static constexpr const char* cBuffTimesKey = "mag_buff_times";
  static constexpr const char* cBuffDurationKey = "mag_buff_duration";
  static constexpr const char* cBuffAtkRateKey = "mag_buff_atk_rate";
  static constexpr const char* cSkillDurationKey = "mag_skill_duration";
  static constexpr const char* cMagRateCdKey = "mag_reduce_rate";
  static constexpr const char* cMagReduceCdKey = "mag_reduce_cd";
  static constexpr const char* cMagHeroKey = "hero_ratio";
  static constexpr const char* cMagKillCdKey = "mag_kill_reward_cd";
  static constexpr const char* cMagAtkRateKey = "mag_atk_rate";
  static constexpr const char* cMagReduceIntervalKey = "mag_reduce_interval";
  static constexpr const char* cMagHeroAtkKey = "mag_hero_atk";

  // The float value of the column turned into a whole number, for bonuses that are counted or
  // given in percent.
  int GetMagicIntField(const char* column) const;
  float GetMagicFloatField(const char* column) const;
  void CopyMagics(const PetItem& item);

  // Not among the described fields, so it is set through EmMode alone.
  EmbattleMode emMode = EmbattleMode::None;
  // Rows kept by the const getters, hence mutable. An empty pointer means not found yet, and the
  // getter searches again. CopyProperties empties the ones from here to mAtkExtraCfg.
  mutable std::shared_ptr<Conf::PetConf> mCfg;
  mutable std::shared_ptr<Conf::PetUpgradeConf> mUpCfg;
  mutable std::shared_ptr<Conf::PetMoshenConf> mMoshenCfg;
  mutable std::shared_ptr<Conf::PetMoshenUpConf> mMoshenUpCfg;
  mutable std::shared_ptr<Conf::PetSkillConf> mSkillCfg;
  mutable std::shared_ptr<Conf::AttackExtraConf> mAtkExtraCfg;
  mutable std::shared_ptr<ItemConfig> mItCfg;
  mutable std::shared_ptr<PetStarConf> mStarCfg;
  // Depends on star as well as on the pet, which is why it has a clearing method of its own.
  mutable std::shared_ptr<PetStarUpgradeConf> mStarUpCfg;
  mutable std::shared_ptr<PetLevelConf> mLvCfg;
  mutable std::shared_ptr<PetMoshenLevelConf> mMoshenLvCfg;
  mutable std::shared_ptr<PetMoshenStarConf> mMoshenStarCfg;
  // Depends on moshen_star in the same way.
  mutable std::shared_ptr<PetMoshenStarUpgradeConf> mMoshenStarUpCfg;
  DESCRIBED(PetItem)
};

}  // namespace QelPet
