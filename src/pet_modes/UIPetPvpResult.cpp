/*
 * Describes a result screen with its parts and close handler, and the nested record of avatar,
 * nickname and rank. The record's RefreshUI takes a PlayerInfo reference, so it needs an existing
 * one.
 */
#include "pet_modes/UIPetPvpResult.h"

namespace QelPet {

DESCRIBE(UIPetPvpResult::UIPlayerInfoRef) { FIELDS(avatar, txtNickname, txtRank); }

void UIPetPvpResult_UIPlayerInfoRef::RefreshUI(const PlayerInfo& /*info*/) { NOT_BUILT(); }

DESCRIBE(UIPetPvpResult, Component) {
  PARTS(goVictory, goDefeat, player, oppo, txtPromoteRank, txtBestRank, txtPetCoin, pfbSoulRef);
  HANDLERS(OnCloseClick);
}

Ref<UIPetPvpResult> UIPetPvpResult::Open() { NOT_BUILT(); }

void UIPetPvpResult::onDestroy() { NOT_BUILT(); }

void UIPetPvpResult::OnCloseClick() { NOT_BUILT(); }

}  // namespace QelPet
