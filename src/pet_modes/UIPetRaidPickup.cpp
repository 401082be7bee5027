/*
 * Describes the raid version of the pet pickup screen on top of UIPetPickup. Its own description
 * lists no parts or handlers, although the class has methods for closing, challenging and info
 * clicks.
 */
#include "pet_modes/UIPetRaidPickup.h"

namespace QelPet {

DESCRIBE(UIPetRaidPickup, UIPetPickup) {}

Ref<UIPetRaidPickup> UIPetRaidPickup::Open() { NOT_BUILT(); }

void UIPetRaidPickup::onDestroy() { NOT_BUILT(); }

void UIPetRaidPickup::OnCloseClick() { NOT_BUILT(); }

void UIPetRaidPickup::OnChallegeClick() { NOT_BUILT(); }

int UIPetRaidPickup::MaxPickupNum() const { NOT_BUILT(); }

void UIPetRaidPickup::CheckChallengeStatus() { NOT_BUILT(); }

void UIPetRaidPickup::OnInfoClick() { NOT_BUILT(); }

void UIPetRaidPickup::InitLocalKey() { NOT_BUILT(); }

bool UIPetRaidPickup::CanEnterBattle() const { NOT_BUILT(); }

}  // namespace QelPet
