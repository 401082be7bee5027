/*
 * Describes a gift dialog as a Component with two named parts, pfbSoulRef and pfbItemRef, and a
 * click handler for closing. Both Open and OpenGift take the gift as a shared inventory item.
 */
#include "pet_modes/UIPetRaidGiftDialog.h"

namespace QelPet {

DESCRIBE(UIPetRaidGiftDialog, Component) {
  PARTS(pfbSoulRef, pfbItemRef);
  HANDLERS(OnRewardCloseClick);
}

Ref<UIPetRaidGiftDialog> UIPetRaidGiftDialog::Open(const std::shared_ptr<Inv::Item>& /*gift*/) {
  NOT_BUILT();
}

void UIPetRaidGiftDialog::onDestroy() { NOT_BUILT(); }

void UIPetRaidGiftDialog::OpenGift(const std::shared_ptr<Inv::Item>& /*gift*/) { NOT_BUILT(); }

void UIPetRaidGiftDialog::OnRewardCloseClick() { NOT_BUILT(); }

}  // namespace QelPet
