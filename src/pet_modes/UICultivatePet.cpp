/*
 * Describes the pet cultivation page, which builds on UIPetCultivateManager_ACultivate, along with
 * two nested groups of widgets. The helpers for requirements are tied together by two types:
 * vectors of RequiredData, and a Cards collection that is passed by reference instead of being
 * read from the page. The page lists its parts and handlers by name, so a renamed member has to be
 * renamed there too.
 */
#include "pet_modes/UICultivatePet.h"

namespace QelPet {

// Keeps a colour together with the label it belongs to.
DESCRIBE(UICultivatePet::UILabelColorRef) { FIELDS(lbl, normalClr); }

DESCRIBE(UICultivatePet::UIUpMagicRef) {
  FIELDS(uiRoot, pfbSoul, sprMagIcon, txtName, txtLevel, txtDesc, txtHero, txtNextDesc);
}

void UICultivatePet_UIUpMagicRef::SetData(const std::shared_ptr<PetItem>& /*pet*/,
                                          const std::string& /*magicId*/) {
  NOT_BUILT();
}

void UICultivatePet_UIUpMagicRef::ClearView() { NOT_BUILT(); }

DESCRIBE(UICultivatePet, UIPetCultivateManager_ACultivate) {
  PARTS(pfbItem, txtReqDesc, btnNewPet, btnUpStarPet, uiSelPet, goSelBox, upLevelDescView,
        upLevelView, pfbMagicCard, upMagicView, upStarDescView, popupUis, mAwardView, lblColors,
        notGotClr, sprIsGots);
  // Three handlers take an argument: OnPetItemClick an icon, OnMagicCardClick a card and
  // OnUpLevelReceived an event. The other ten take none.
  HANDLERS(OnNewPetClick, OnUpStarPetClick, OnUpLevelClick, OnUpgradeClick, OnUpLevelBack,
           OnMagicUpClick, OnUpMagicBack, OnStarDescClick, OnStarDescBackClick, OnGotoHeroBag,
           OnPetItemClick, OnMagicCardClick, OnUpLevelReceived);
}

void UICultivatePet::Enter() { NOT_BUILT(); }

void UICultivatePet::onDestroy() { NOT_BUILT(); }

void UICultivatePet::InitView() { NOT_BUILT(); }

void UICultivatePet::OnNewPetClick() { NOT_BUILT(); }

void UICultivatePet::OnUpStarPetClick() { NOT_BUILT(); }

void UICultivatePet::OnUpLevelClick() { NOT_BUILT(); }

void UICultivatePet::OnUpgradeClick() { NOT_BUILT(); }

void UICultivatePet::OnUpLevelBack() { NOT_BUILT(); }

void UICultivatePet::OnMagicUpClick() { NOT_BUILT(); }

void UICultivatePet::OnUpMagicBack() { NOT_BUILT(); }

void UICultivatePet::OnStarDescClick() { NOT_BUILT(); }

void UICultivatePet::OnStarDescBackClick() { NOT_BUILT(); }

void UICultivatePet::OnGotoHeroBag() { NOT_BUILT(); }

// The parameter is a UIItemRef, whereas InitUpLevelView and GetUIPetItemRef deal in UIPetItemRef.
void UICultivatePet::OnPetItemClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UICultivatePet::OnMagicCardClick(UIPetMagicCard* /*card*/) { NOT_BUILT(); }

Ref<UIPetItemRef> UICultivatePet::GetUIPetItemRef(const std::string& /*pet_id*/) const {
  NOT_BUILT();
}

void UICultivatePet::SetPopUpUi(Node* /*root*/) { NOT_BUILT(); }

void UICultivatePet::InitUpLevelView(UIPetItemRef* /*icon*/) { NOT_BUILT(); }

void UICultivatePet::InitRequiredView(const std::shared_ptr<PetItem>& /*pet*/) { NOT_BUILT(); }

// The list is returned by value, so a caller can change its copy without affecting the page.
std::vector<UICultivatePet::RequiredData> UICultivatePet::GetRequiredSoulList(
    const std::shared_ptr<PetItem>& /*pet*/) const {
  NOT_BUILT();
}

void UICultivatePet::OnUpLevelReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) {
  NOT_BUILT();
}

// Starts from inventory items instead of a pet, but has the same result type as
// GetRequiredSoulList, so either list fits NewRequiredCardList.
std::vector<UICultivatePet::RequiredData> UICultivatePet::NewRequiredDataList(
    const std::vector<std::shared_ptr<Inv::Item>>& /*items*/) {
  NOT_BUILT();
}

// The vector is a non-const reference and nothing is returned, so a caller that still needs the
// list as it was must copy it first.
void UICultivatePet::AutoFillRequiredDataList(std::vector<RequiredData>& /*entries*/) {
  NOT_BUILT();
}

// Both the collection and the result are references; copy the result if it has to outlive the
// collection it refers to.
UICultivatePet::Cards& UICultivatePet::NewRequiredCardList(
    Cards& /*cards*/, const std::vector<RequiredData>& /*entries*/, UIRequiredSoulCard* /*pfb*/,
    bool /*selectMode*/) {
  NOT_BUILT();
}

// Handles one entry where NewRequiredCardList takes a whole list. Cards is not const here, so
// don't rely on a call leaving it unchanged.
Ref<UIRequiredSoulCard> UICultivatePet::GetRequiredCard(Cards& /*cards*/,
                                                        const RequiredData& /*entry*/,
                                                        UIRequiredSoulCard* /*pfb*/) {
  NOT_BUILT();
}

void UICultivatePet::ClearRequiredCardList(Cards& /*cards*/) { NOT_BUILT(); }

}  // namespace QelPet
