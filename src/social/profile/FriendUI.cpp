/*
 * Shows the visited player's name, level and points, and leads back from the visit. Init reads
 * PlayerManager's Opponent, which must be set by then. Returning takes two steps: the click starts
 * the cloud fade, and FriendToBuild is called from the fade's callback.
 */
#include "social/profile/FriendUI.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "ui/dialogs/CloudFadeUI.h"

DESCRIBE(FriendUI, Component) {
  PARTS(NameTxt, LevelTxt, ReputePointTxt);
  HANDLERS(OnClickFriendReturn);
}

void FriendUI::Init() {
  PlayerData& host = *PlayerManager::instance()->Opponent;
  NameTxt->text(host.GetNickName());
  // The level isn't stored here but worked out from the experience.
  LevelTxt->text(std::to_string(QELUtility::PlayerExp2Level(host.GetExp())));
  ReputePointTxt->text(std::to_string(host.GetAcheivePoint()));
  const bool shown = QuvGameManager::instance()->HasFriendExp();
  for (const char* const part : {"AnchorTopLeft/Exp", "AnchorTopLeft/EmpirePoint"}) {
    // A layout without one of these parts is accepted.
    if (Node* const found = node().find(part)) found->active(shown);
  }
}

void FriendUI::OnClickFriendReturn() {
  CloudFadeUI::instance()->FadeInWithArgs({this, [this](const Value&) { CloudFadeInEnd(); }}, {});
}

void FriendUI::CloudFadeInEnd() { QuvGameManager::instance()->FriendToBuild(); }
