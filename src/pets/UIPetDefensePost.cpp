/*
 * Describes the defense post panel with its parts and click handlers, and defines its open, close,
 * selection and confirmation methods. Method bodies consist of NOT_BUILT().
 */
#include "pets/UIPetDefensePost.h"

namespace QelPet {

DESCRIBE(UIPetDefensePost, Component) {
  PARTS(selGo, btnSelConfirm, pfbPet);
  // These names must keep matching the methods below when one is renamed. The confirm and received
  // callbacks are not in the list.
  HANDLERS(OnDefensePetClick, OnSelectConfirmClick, OnCloseClick);
}

Ref<UIPetDefensePost> UIPetDefensePost::Open(QELBuilding* /*building*/) { NOT_BUILT(); }

void UIPetDefensePost::Close() { NOT_BUILT(); }

void UIPetDefensePost::OnDefensePetClick(UIPetItemRef* /*card*/) { NOT_BUILT(); }

void UIPetDefensePost::OnSelectConfirmClick() { NOT_BUILT(); }

void UIPetDefensePost::OnCloseClick() { NOT_BUILT(); }

void UIPetDefensePost::OnSetDefensePetConfirm(bool /*yes*/) { NOT_BUILT(); }

// A string literal passed to OnSetDefensePetConfirm picks the bool overload, because pointer to
// bool is a built-in conversion and beats the one to std::string. Pass a real std::string to reach
// this one.
void UIPetDefensePost::OnSetDefensePetConfirm(const std::string& /*answer*/) { NOT_BUILT(); }

void UIPetDefensePost::OnDefensePetReceived(const std::shared_ptr<PetItem>& /*pet*/) {
  NOT_BUILT();
}

}  // namespace QelPet
