/*
 * Lists the parts of a component that is also a Gof::IQelObserver, and the three fields of its
 * nested ExpRef. ExpRef is the value its methods exchange: GetNextExpRef takes one and returns
 * another by value, while SetManna and GetPetLevelupMannaNum read one through a const reference.
 */
#include "pet_modes/UIPetCultivateLevelUpView.h"

namespace QelPet {

DESCRIBE(UIPetCultivateLevelUpView::ExpRef) { FIELDS(curLv, leftExp, upgrade_exp); }

DESCRIBE(UIPetCultivateLevelUpView, Component, Gof::IQelObserver) {
  PARTS(uiRoot, uiTitlePet, curExpBar, addExpBar, txtExp, uiManna, txtReq, pfbReqCard, uiPrtAtk,
        uiPrtHp, uiPrtAtkHp, uiPrtAtkCd, txtNewLv);
}

void UIPetCultivateLevelUpView::onDestroy() { NOT_BUILT(); }

void UIPetCultivateLevelUpView::InitView(const std::shared_ptr<PetItem>& /*pet*/,
                                         const std::vector<RequiredData>& /*entries*/) {
  NOT_BUILT();
}

void UIPetCultivateLevelUpView::OnDataChanged() { NOT_BUILT(); }

bool UIPetCultivateLevelUpView::OnCheckSoulExpReceived(const RequiredData& /*entry*/) {
  NOT_BUILT();
}

int UIPetCultivateLevelUpView::SelectedExp() const { NOT_BUILT(); }

// The return type needs the full qualification because class scope begins only after the method's
// qualified name; the parameter can then say plain ExpRef.
UIPetCultivateLevelUpView::ExpRef UIPetCultivateLevelUpView::GetNextExpRef(
    const ExpRef& /*ref*/) const {
  NOT_BUILT();
}

void UIPetCultivateLevelUpView::RefreshExpBar() { NOT_BUILT(); }

void UIPetCultivateLevelUpView::SetBattleDesc(int /*level*/) { NOT_BUILT(); }

void UIPetCultivateLevelUpView::SetManna(const ExpRef& /*ref*/) { NOT_BUILT(); }

int UIPetCultivateLevelUpView::GetPetLevelupMannaNum(const ExpRef& /*ref*/) const { NOT_BUILT(); }

void UIPetCultivateLevelUpView::ClearView() { NOT_BUILT(); }

}  // namespace QelPet
