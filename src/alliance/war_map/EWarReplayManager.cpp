/*
 * Turns a battle id into a replay behind a curtain of clouds. StartReplay asks the server, keeps
 * the answer in mResult and fades the clouds in; OnFadeInEnd then switches the scene. Callback and
 * result are members of a singleton, so a second start overwrites those of the first.
 */
#include "alliance/war_map/EWarReplayManager.h"

#include "alliance/war_map/EWarBattleReplayDataEvent.h"
#include "battle_session/replay/BattleData.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/AskBackend.h"
#include "ui/dialogs/CloudFadeUI.h"

namespace EWar {

DESCRIBE(EWarReplayManager) {}

void EWarReplayManager::StartReplay(const std::string& battle_id, const Action& callback) {
  mActDlg = callback;
  const auto request = std::make_shared<EWarBattleReplayDataEvent>();
  request->SetBattleId(battle_id);
  askBackend(this, request, [this](const auto& found) {
    mResult = found->Data();
    CloudFadeUI* const clouds = CloudFadeUI::instance();
    clouds->FadeIn();
    clouds->animEndDelegate = {this, &EWarReplayManager::OnFadeInEnd};
  });
}

void EWarReplayManager::OnFadeInEnd() {
  // Without a battle the clouds part again, the scene stays and mActDlg is not called.
  if (!mResult) return CloudFadeUI::instance()->FadeOut();
  QuvGameManager& game = *QuvGameManager::instance();
  PlayerManager& players = *PlayerManager::instance();
  game.SetEWarMap();
  players.battleData->BattleID = mResult->battle_id;
  game.BuildToReplay();
  players.Opponent->SetNickName(mResult->nickname);
  mActDlg();
}

}  // namespace EWar
