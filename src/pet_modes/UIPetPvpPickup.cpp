/*
 * Extends UIPetPickup to a line-up against another player, with parts and handlers for the waiting
 * time, buying challenges and uploading the defence. It replaces the base's steps for cards, the
 * pick limit, loading and the challenge check. The header overrides InitLayout, InitHints and
 * SetOrders with empty bodies, so those base steps do nothing here.
 */
#include "pet_modes/UIPetPvpPickup.h"

namespace QelPet {

DESCRIBE(UIPetPvpPickup, UIPetPickup) {
  PARTS(cOppoCardRoot, btnClearCd, txtRank, txtMyName, txtOppoName, btnSaveDefense, txtCd,
        txtChallengeTimes);
  HANDLERS(OnClearCdClick, OnBuyChallegeClick, OnUploadDefensePetsToServer);
}

Ref<UIPetPvpPickup> UIPetPvpPickup::Open() { NOT_BUILT(); }

void UIPetPvpPickup::onDestroy() { NOT_BUILT(); }

void UIPetPvpPickup::OnEmModeDataChanged() { NOT_BUILT(); }

void UIPetPvpPickup::InitSelectCards() { NOT_BUILT(); }

void UIPetPvpPickup::OnCloseClick() { NOT_BUILT(); }

void UIPetPvpPickup::OnChallegeClick() { NOT_BUILT(); }

int UIPetPvpPickup::MaxPickupNum() const { NOT_BUILT(); }

void UIPetPvpPickup::CheckChallengeStatus() { NOT_BUILT(); }

void UIPetPvpPickup::OnInfoClick() { NOT_BUILT(); }

void UIPetPvpPickup::LoadEmModeData() { NOT_BUILT(); }

void UIPetPvpPickup::RefreshUI() { NOT_BUILT(); }

void UIPetPvpPickup::InitDesc() { NOT_BUILT(); }

void UIPetPvpPickup::OnClearCdClick() { NOT_BUILT(); }

void UIPetPvpPickup::OnBuyChallegeClick() { NOT_BUILT(); }

void UIPetPvpPickup::OnUploadDefensePetsToServer() { NOT_BUILT(); }

void UIPetPvpPickup::SendBattlePetToServer() { NOT_BUILT(); }

}  // namespace QelPet
