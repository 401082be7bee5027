#include "heroes/screens/HeroInfoUI.h"

DESCRIBE(HeroInfoUI, Component) {
  PARTS(damage, damageAppend, damagePet, damageProgress, hp, hpAppend, hpPet, hpProgress, armor,
        armorAppend, armorPet, armorPrgress, movementPrefix, movementValue, movementValueAppend,
        damageTypePrefix, damageTypeValue, targetTypePrefix, targetTypeValue, favoriteTargetPrefix,
        favoriteTargetValue, recoverPerPrefix, recoverPerValue, recoverRangePrefix,
        recoverRangeValue, PopupHeroPropertyInfo, sprType, txtPropName, txtTotal, txtEquip,
        txtBless, txtArtifact, txtPet, txtSkin, txtSmithing, txtStar);
  HANDLERS(OnMoreInfoHpOpenClick, OnMoreInfoAttackOpenClick, OnMoreInfoDefenseOpenClick,
           OnMoreInfoCloseClick);
}

void HeroInfoUI::Init(int /*objectID*/) { NOT_BUILT(); }

void HeroInfoUI::SetMoreProperties(EConfig::Attrs /*kind*/) { NOT_BUILT(); }

void HeroInfoUI::OnMoreInfoHpOpenClick() { NOT_BUILT(); }

void HeroInfoUI::OnMoreInfoAttackOpenClick() { NOT_BUILT(); }

void HeroInfoUI::OnMoreInfoDefenseOpenClick() { NOT_BUILT(); }

void HeroInfoUI::OnMoreInfoCloseClick() { NOT_BUILT(); }

void HeroInfoUI::onEnable() { NOT_BUILT(); }

void HeroInfoUI::onDisable() { NOT_BUILT(); }

std::shared_ptr<HeroData> HeroInfoUI::Hero() const { NOT_BUILT(); }

void HeroInfoUI::UpdateAppendAttri() { NOT_BUILT(); }

void HeroInfoUI::UpdatePetProperties() { NOT_BUILT(); }

std::shared_ptr<QelPet::PetItem> HeroInfoUI::CurPItem() const { NOT_BUILT(); }

int HeroInfoUI::GetEquipsAtt(EConfig::Attrs /*kind*/, int /*eqType*/) const { NOT_BUILT(); }

int HeroInfoUI::GetPetAtt(EConfig::Attrs /*kind*/) const { NOT_BUILT(); }

std::string HeroInfoUI::GetBlessVal(EConfig::Attrs /*kind*/) const { NOT_BUILT(); }
