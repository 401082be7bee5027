/*
 * Fills one card of the bracket from a player's position, or blanks it. RefreshView stores the
 * position before the other steps, since SetPlayerInfo reads it. The replay button depends on the
 * card's own ids instead, so it can be set without a position.
 */
#include "modes/championship_screens/UIChampionshipCard.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/player/PlayerData.h"
#include "modes/championship/ChampionshipManager.h"
#include "modes/championship/PlayerPosition.h"
#include "pets/collection/PlayerInfo.h"
#include "social/profile/PlayerAvatar.h"
#include "ui/windows/QuvUIUtility.h"

namespace Championship {

DESCRIBE(UIChampionshipCard, Component) {
  PARTS(position, id, replay_uid, avatar, txtName, btnDesc, lines);
}

void UIChampionshipCard::RefreshView(const std::shared_ptr<PlayerPosition>& dt) {
  mData = dt;
  SetViewStatus(true);
  SetWinView(dt->is_win == static_cast<int>(BattleResultSk::Win));
  SetPlayerInfo();
  SetDescStatus();
}

// The button keeps its look; SetDescStatus has to be called for that.
void UIChampionshipCard::ClearView() {
  mData = nullptr;
  SetViewStatus(false);
  SetWinView(false);
}

void UIChampionshipCard::SetViewStatus(bool show) {
  if (avatar) avatar->node().active(show);
  if (txtName) txtName->node().active(show);
}

void UIChampionshipCard::SetWinView(bool show) {
  for (const Ref<Node>& line : lines) line->active(show);
}

void UIChampionshipCard::SetPlayerInfo() {
  const auto info = mData ? mData->Info() : nullptr;
  // Without a profile the former name and avatar stay in the widgets.
  if (!info) return;
  if (avatar) {
    avatar->ChangeAvatar(info->avatar);
    avatar->ChangeAvatarFrame(info->avatar_frame);
  }
  if (!txtName) return;
  // Set before the text, so that tags in a nickname appear as plain characters.
  txtName->markup = false;
  txtName->text(info->nickname);
}

void UIChampionshipCard::SetDescStatus() {
  const ChampionshipManager* const season = ChampionshipManager::Current();
  const bool fought = season && season->CanShowReplay(id, replay_uid);
  // Gray is 0 for a battle that can be shown, otherwise 1.
  if (btnDesc) QuvUIUtility::SetSpriteGray(btnDesc.get(), fought ? 0 : 1, false);
}

void UIChampionshipCard::SetNobodyAvatar() {
  SetViewStatus(true);
  if (txtName) txtName->text("nobody");
}

}  // namespace Championship
