/*
 * Gives the line-up screen its parts and handlers. Layout, cards, hints, orders, the pick limit
 * and loading are virtual steps, so derived screens can replace them one by one, while the local
 * key and InitPetItems are not virtual and stay common to them.
 */
#include "pet_modes/UIPetPickup.h"

namespace QelPet {

DESCRIBE(UIPetPickup, UIPetPickupView) {
  PARTS(cCardRoot, cBtnRoot, cNormalLayout, cMasterLayout, txtHint, pfbItem);
  HANDLERS(OnCloseClick, OnChallegeClick, OnInfoClick, OnInfoCloseClick);
}

Ref<UIPetPickup> UIPetPickup::Open() { NOT_BUILT(); }

void UIPetPickup::OnPetItemClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIPetPickup::SetPetItemPicked(const std::shared_ptr<PetItem>& /*pet*/) { NOT_BUILT(); }

void UIPetPickup::OnEmModeDataChanged() { NOT_BUILT(); }

void UIPetPickup::InitLayout() { NOT_BUILT(); }

void UIPetPickup::InitSelectCards() { NOT_BUILT(); }

void UIPetPickup::InitHints() { NOT_BUILT(); }

void UIPetPickup::SetOrders() { NOT_BUILT(); }

void UIPetPickup::OnCloseClick() { NOT_BUILT(); }

void UIPetPickup::OnChallegeClick() { NOT_BUILT(); }

int UIPetPickup::MaxPickupNum() const { NOT_BUILT(); }

void UIPetPickup::ClearUI() { NOT_BUILT(); }

void UIPetPickup::CheckChallengeStatus() { NOT_BUILT(); }

void UIPetPickup::OnInfoClick() { NOT_BUILT(); }

void UIPetPickup::InitLocalKey() { NOT_BUILT(); }

void UIPetPickup::LoadEmModeData() { NOT_BUILT(); }

void UIPetPickup::onDestroy() { NOT_BUILT(); }

void UIPetPickup::OnInfoCloseClick() { NOT_BUILT(); }

std::string UIPetPickup::LocalKey() { NOT_BUILT(); }

void UIPetPickup::SetLocalKey(const std::string& /*suffix*/) { NOT_BUILT(); }

void UIPetPickup::LoadEmModeFromLocal() { NOT_BUILT(); }

void UIPetPickup::InitPetItems() { NOT_BUILT(); }

// Returns a plain Component, which the public template casts to the screen type it wants; a
// component of another type ends as an empty Ref.
Ref<Component> UIPetPickup::NewUI(const std::string& /*bundle*/, const std::string& /*name*/) {
  NOT_BUILT();
}

// The template returns the held instance whichever way this answers, so the call counts for its
// effect and not for its result.
bool UIPetPickup::Shown(UIPetPickup* /*screen*/) { NOT_BUILT(); }

}  // namespace QelPet
