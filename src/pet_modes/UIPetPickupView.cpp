/*
 * Describes the base of the line-up screens, which is also an IPetCardLister. Its two list
 * builders take the caller's list by non-const reference and return a list reference as well.
 */
#include "pet_modes/UIPetPickupView.h"

namespace QelPet {

DESCRIBE(UIPetPickupView, Component, IPetCardLister) { HANDLERS(OnPetItemClick); }

void UIPetPickupView::OnPetCardClick(UIPetCard* /*card*/) { NOT_BUILT(); }

void UIPetPickupView::OnPetItemClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIPetPickupView::SetPetItemPicked(const std::shared_ptr<PetItem>& /*pet*/) { NOT_BUILT(); }

void UIPetPickupView::SetMaxPickupNum(int /*maxNum*/) { NOT_BUILT(); }

// UIPetPickup declares a method of this name without arguments, which hides this one in C++ name
// lookup. A call from there must be qualified with UIPetPickupView::, and the same goes for
// InitPetItems.
std::vector<Ref<UIPetCard>>& UIPetPickupView::InitSelectCards(
    std::vector<Ref<UIPetCard>>& /*cards*/, Node* /*root*/, IPetCardLister* /*lister*/) {
  NOT_BUILT();
}

std::vector<Ref<UIPetItemRef>>& UIPetPickupView::InitPetItems(
    std::vector<Ref<UIPetItemRef>>& /*views*/, UIPetItemRef* /*pfb*/,
    const ItemClickDlg& /*onClick*/) {
  NOT_BUILT();
}

void UIPetPickupView::SetLocalEmModeData(const std::shared_ptr<PickupEmModePets>& /*record*/) {
  NOT_BUILT();
}

void UIPetPickupView::SaveEmModeDataToLocal(const std::string& /*key*/) { NOT_BUILT(); }

int UIPetPickupView::CurPickupNum() const { NOT_BUILT(); }

}  // namespace QelPet
