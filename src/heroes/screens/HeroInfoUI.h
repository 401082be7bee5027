// The properties of a hero, compared with its highest level, and what equipment, pet, stars,
// blessings and skins add to them. A pop-up lists that one by one.
#pragma once

#include "config/core/EConfig.h"
#include "engine/object/Component.h"
#include "game/objects/QELObjectID.h"

class Image;
class Label;
class Node;
struct HeroData;
namespace QelPet {
struct PetItem;
}

class HeroInfoUI : public Component {
 public:
  Ref<Label> damage, damageAppend, damagePet;
  Ref<Image> damageProgress;
  Ref<Label> hp, hpAppend, hpPet;
  Ref<Image> hpProgress;
  Ref<Label> armor, armorAppend, armorPet;
  Ref<Image> armorPrgress;
  Ref<Label> movementPrefix, movementValue, movementValueAppend;
  Ref<Label> damageTypePrefix, damageTypeValue;
  Ref<Label> targetTypePrefix, targetTypeValue;
  Ref<Label> favoriteTargetPrefix, favoriteTargetValue;
  Ref<Label> recoverPerPrefix, recoverPerValue;
  Ref<Label> recoverRangePrefix, recoverRangeValue;
  Ref<Node> PopupHeroPropertyInfo;
  Ref<Image> sprType;
  Ref<Label> txtPropName, txtTotal;
  Ref<Label> txtEquip, txtBless, txtArtifact, txtPet, txtSkin, txtSmithing, txtStar;

  void Init(int objectID);
  void SetMoreProperties(EConfig::Attrs kind);  // hp, hit or defense
  void OnMoreInfoHpOpenClick();
  void OnMoreInfoAttackOpenClick();
  void OnMoreInfoDefenseOpenClick();
  void OnMoreInfoCloseClick();

  void onEnable() override;
  void onDisable() override;

 private:
  std::shared_ptr<HeroData> Hero() const;  // none when the player has not got it
  void ShowBonuses();                      // beside the values
  void UpdateAppendAttri();
  void UpdatePetProperties();
  std::shared_ptr<QelPet::PetItem> CurPItem() const;
  int GetEquipsAtt(EConfig::Attrs kind, int eqType) const;
  int GetPetAtt(EConfig::Attrs kind) const;
  std::string GetBlessVal(EConfig::Attrs kind) const;

  QELObjectID mObjectID = ID_None;
  DESCRIBED(HeroInfoUI)
};
