/*
 * Describes a screen derived from UIPetPickupView, with its own parts and handlers for upload,
 * info and close. Its pets arrive as a shared list of shared BattlePet pointers, so both levels
 * can be null.
 */
#include "pet_modes/UIPetDefenceView.h"

namespace QelPet {

DESCRIBE(UIPetDefenceView, UIPetPickupView) {
  PARTS(pfbItem, cardRoot, mBattleSk);
  HANDLERS(OnUploadDefensePetsToServer, OnInfoClick, OnCloseClick);
}

Ref<UIPetDefenceView> UIPetDefenceView::Open(const std::string& /*uname*/, EBattleSk /*bSk*/) {
  NOT_BUILT();
}

void UIPetDefenceView::LoadEmModeData(
    const std::string& /*uname*/,
    const std::shared_ptr<std::vector<std::shared_ptr<BattlePet>>>& /*list*/) {
  NOT_BUILT();
}

void UIPetDefenceView::OnUploadDefensePetsToServer() { NOT_BUILT(); }

void UIPetDefenceView::OnInfoClick() { NOT_BUILT(); }

void UIPetDefenceView::OnCloseClick() { NOT_BUILT(); }

}  // namespace QelPet
