/*
 * Describes the Moshen page, which builds on UIPetCultivateManager_ACultivate, and the property
 * row nested in it. The page lists its widgets as parts and its click methods as handlers, so both
 * lists have to follow any rename of a member.
 */
#include "pet_modes/UICultivateMoshen.h"

namespace QelPet {

// The base row already lists txtName and txtDesc; with txtProp this one has three fields.
DESCRIBE(UICultivateMoshen::UIMoshenPropertyRef, UIPetCultivateLevelDescView_UIPropertyRef) {
  FIELDS(txtProp);
}

void UICultivateMoshen_UIMoshenPropertyRef::SetPropDesc(const std::string& /*text*/) {
  NOT_BUILT();
}

DESCRIBE(UICultivateMoshen, UIPetCultivateManager_ACultivate) {
  PARTS(pfbItem, goSelBox, uiSelPet, txtTitle, txtHint, txtNewRequired, btnNewMoshen,
        btnMoshenUpStar, btnUpMoshen, pfbReqCard, uiDescPet, txtMoshenName, txtMoshenLevel,
        txtNextDesc, uiMoshenDesc, uiPrtHp, uiPrtAtk, rtHpProp, rtAtkProp, mAwardView);
  // OnPetItemClick is the one handler here with an argument, the clicked icon; the other five take
  // none.
  HANDLERS(OnMoshenCompoundClick, OnUpLevelClick, OnUpgradeMoshenStarClick, OnMoshenDescClick,
           OnMoshenDescCloseClick, OnPetItemClick);
}

void UICultivateMoshen::Enter() { NOT_BUILT(); }

void UICultivateMoshen::onDestroy() { NOT_BUILT(); }

void UICultivateMoshen::InitView() { NOT_BUILT(); }

void UICultivateMoshen::OnMoshenCompoundClick() { NOT_BUILT(); }

void UICultivateMoshen::OnUpLevelClick() { NOT_BUILT(); }

void UICultivateMoshen::OnUpgradeMoshenStarClick() { NOT_BUILT(); }

void UICultivateMoshen::OnMoshenDescClick() { NOT_BUILT(); }

void UICultivateMoshen::OnMoshenDescCloseClick() { NOT_BUILT(); }

void UICultivateMoshen::OnPetItemClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

Ref<UIPetItemRef> UICultivateMoshen::GetUIPetItemRef(const std::string& /*pet_id*/) const {
  NOT_BUILT();
}

}  // namespace QelPet
