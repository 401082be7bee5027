/*
 * Describes the screen where the player looks for an opponent. The parts show the pets and names
 * of both sides, the rank, the challenge count and the pet coins, with separate roots for
 * embattling and for the shop.
 */
#include "pet_modes/UIPetSearchOppo.h"

namespace QelPet {

DESCRIBE(UIPetSearchOppo, Component) {
  PARTS(playerPets, oppoPets, txtRank, txtMyName, txtOppoName, txtChallengeTimes, txtPetCoin,
        goEmbattleRoot, goShopRoot, pfbPlayerCard, pfbShopCard);
  // OnChallegeClick is spelled the same way in the method below, so the list and the definition
  // have to change together.
  HANDLERS(OnChangeOpposClick, OnChallegeClick, OnShopClick, OnShopCloseClick, OnShopCardBuyClick,
           OnRankClick, OnInfoClick, OnInfoClose, OnCloseClick);
}

Ref<UIPetSearchOppo> UIPetSearchOppo::Open() { NOT_BUILT(); }

void UIPetSearchOppo::onDestroy() { NOT_BUILT(); }

void UIPetSearchOppo::OnChangeOpposClick() { NOT_BUILT(); }

void UIPetSearchOppo::OnChallegeClick() { NOT_BUILT(); }

void UIPetSearchOppo::OnShopClick() { NOT_BUILT(); }

void UIPetSearchOppo::OnShopCloseClick() { NOT_BUILT(); }

// The one handler here that receives the pressed node.
void UIPetSearchOppo::OnShopCardBuyClick(Node* /*button*/) { NOT_BUILT(); }

void UIPetSearchOppo::OnRankClick() { NOT_BUILT(); }

void UIPetSearchOppo::OnInfoClick() { NOT_BUILT(); }

void UIPetSearchOppo::OnInfoClose() { NOT_BUILT(); }

void UIPetSearchOppo::OnCloseClick() { NOT_BUILT(); }

void UIPetSearchOppo::Init() { NOT_BUILT(); }

void UIPetSearchOppo::LoadPetPvpStatus() { NOT_BUILT(); }

}  // namespace QelPet
