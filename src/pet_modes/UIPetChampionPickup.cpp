/*
 * Describes the championship line-up page, which builds on UIPetPickup. Much of the page consists
 * of overrides of the base's steps, so control often arrives from the base class; a few further
 * methods, among them the three listed handlers, belong to this page alone.
 */
#include "pet_modes/UIPetChampionPickup.h"

namespace QelPet {

DESCRIBE(UIPetChampionPickup, UIPetPickup) {
  // The opponent cards in mOppoCards are private and not listed here.
  PARTS(cOppoCardRoot, btnClearCd, txtRank, txtMyName, txtOppoName, btnSaveDefense, txtCd,
        txtChallengeTimes);
  // Just the handlers new to this class are listed; OnCloseClick, OnChallegeClick and OnInfoClick
  // override methods of the base.
  HANDLERS(OnClearCdClick, OnBuyChallegeClick, OnUploadDefensePetsToServer);
}

// Static, so the opponent data is handed over before the caller has a page.
Ref<UIPetChampionPickup> UIPetChampionPickup::Open(
    const std::shared_ptr<Championship::PetQualifierOppoData>& /*prepared*/) {
  NOT_BUILT();
}

void UIPetChampionPickup::onDestroy() { NOT_BUILT(); }

void UIPetChampionPickup::OnEmModeDataChanged() { NOT_BUILT(); }

void UIPetChampionPickup::InitSelectCards() { NOT_BUILT(); }

void UIPetChampionPickup::OnCloseClick() { NOT_BUILT(); }

void UIPetChampionPickup::OnChallegeClick() { NOT_BUILT(); }

int UIPetChampionPickup::MaxPickupNum() const { NOT_BUILT(); }

void UIPetChampionPickup::ClearUI() { NOT_BUILT(); }

void UIPetChampionPickup::CheckChallengeStatus() { NOT_BUILT(); }

void UIPetChampionPickup::OnInfoClick() { NOT_BUILT(); }

void UIPetChampionPickup::LoadEmModeData() { NOT_BUILT(); }

void UIPetChampionPickup::RefreshUI() { NOT_BUILT(); }

void UIPetChampionPickup::InitDesc() { NOT_BUILT(); }

void UIPetChampionPickup::OnClearCdClick() { NOT_BUILT(); }

void UIPetChampionPickup::OnBuyChallegeClick() { NOT_BUILT(); }

void UIPetChampionPickup::OnUploadDefensePetsToServer() { NOT_BUILT(); }

void UIPetChampionPickup::SendBattlePetToServer() { NOT_BUILT(); }

}  // namespace QelPet
