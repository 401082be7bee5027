/*
 * Describes the player card used in the championship brackets; UIChampionshipVs4 reads the
 * champion's data from one of these.
 */
#include "modes/UIChampionshipCard.h"

namespace Championship {

DESCRIBE(UIChampionshipCard, Component) {
  PARTS(position, id, replay_uid, avatar, txtName, btnDesc, lines);
}

// The const reference protects the pointer, not the PlayerPosition behind it, which remains
// changeable and may be shared.
void UIChampionshipCard::RefreshView(const std::shared_ptr<PlayerPosition>& /*dt*/) { NOT_BUILT(); }

void UIChampionshipCard::ClearView() { NOT_BUILT(); }

void UIChampionshipCard::SetViewStatus(bool /*show*/) { NOT_BUILT(); }

void UIChampionshipCard::SetWinView(bool /*show*/) { NOT_BUILT(); }

void UIChampionshipCard::SetPlayerInfo() { NOT_BUILT(); }

void UIChampionshipCard::SetDescStatus() { NOT_BUILT(); }

void UIChampionshipCard::SetNobodyAvatar() { NOT_BUILT(); }

}  // namespace Championship
