// What heroes wear: equipment, artifacts, which grow by sacrifices, and skins, which change their
// looks.
#pragma once

#include "inventory/items/Item.h"

struct HeroData;

namespace Conf {
struct ItemEffectUpgradeConf;
struct NewQualityConf;
struct NewQualityUpgradeConf;
struct SkinConf;
struct SkinLevelConf;
}  // namespace Conf

namespace Inv {

struct Equipment : Item {
  std::string display_code;  // shown in place of the item's own look

  bool IsValid() const override;
  bool CanEnhanced() const override;
  bool CanDecomposed() const override { return CanEnhanced(); }
  bool CanEquip() const override { return true; }
  bool IsHeroCanEquip(int hid) const override;

  void SetValid(const HeroData& hero);  // only from a certain level of the hero on
  std::shared_ptr<Conf::ItemEffectUpgradeConf> CfxUpConf() const;
  std::shared_ptr<Conf::NewQualityConf> NewQtConf() const;
  std::shared_ptr<Conf::NewQualityUpgradeConf> QtPreUpConf() const;  // of this level
  std::shared_ptr<Conf::NewQualityUpgradeConf> QtUpConf() const;     // of the next

 protected:
  mutable bool mValid = false;
  DESCRIBED(Equipment)
};

struct Artifact : Equipment, ISacrifice {
  int exp = 0;

  bool HasItemCfx() const override;
  int GetCurrentExp() const override { return exp; }
  int GetUpgradeExp() const override;
  DESCRIBED(Artifact)
};

struct SkinData : Equipment, ISacrifice {
  int exp = 0;
  int extra_atk = 0, extra_hp = 0, extra_speed = 0;
  int hero_id = -1;  // who wears it
  int drop_level = 0;

  bool IsValid() const override { return true; }
  BenefitList LegacyBenefits() const override { return CalculateBenefits(); }
  bool CanEnhanced() const override { return false; }
  bool CanDecomposed() const override { return false; }
  bool HasItemCfx() const override { return drop_level > 5; }
  int EquipHeroId() const override { return hero_id; }
  bool CanEquip() const override;
  bool IsHeroCanEquip(int hid) const override;
  BenefitList CalculateBenefits() const override;
  std::string TgtHeroCode() const override;
  int GetCurrentExp() const override { return exp; }
  int GetUpgradeExp() const override;

  std::shared_ptr<Conf::SkinConf> SkinCnf() const;
  std::shared_ptr<Conf::SkinLevelConf> LevelConf() const;

 private:
  mutable std::shared_ptr<Conf::SkinConf> mSkinCnf;
  DESCRIBED(SkinData)
};

}  // namespace Inv
