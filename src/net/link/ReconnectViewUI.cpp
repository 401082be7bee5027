/*
 * Shows and hides a single overlay. The first Open builds it from its resource, later ones wake
 * the hidden view and restart its animation, and Close merely hides it. Cancelling also gives the
 * search back to the session and returns the game to building.
 */
#include "net/link/ReconnectViewUI.h"

#include "engine/anim/StateAnimator.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/PopupTips.h"

DESCRIBE(ReconnectViewUI, Component) {
  CONSTANTS(cUIKey, AnimSearching);
  HANDLERS(OnCancelClick);
}

ReconnectViewUI* ReconnectViewUI::sInstance() { return *live<ReconnectViewUI>; }

void ReconnectViewUI::Open() {
  if (ReconnectViewUI* view = sInstance()) {
    view->node().active(true);
    if (view->mAnim) view->mAnim->play(AnimSearching);
    return;
  }
  const SnsGlobal* global = SnsGlobal::instance();
  const ReconnectViewUI* original = Resources::load<ReconnectViewUI>(cUIKey);
  // Without the session's popup or the resource nothing is shown, and the next call tries again.
  if (!global || !global->popupTips || !original) return;
  // Placed under the parent of the popup tips, as their sibling.
  ReconnectViewUI* view = Node::instantiate(original, global->popupTips->node().parent());
  view->node().localPosition({});
  view->node().localScale(Vec3::one());
  view->mAnim = view->get<StateAnimator>();
  *live<ReconnectViewUI> = view;
}

void ReconnectViewUI::Close() {
  if (ReconnectViewUI* view = sInstance()) view->node().active(false);
}

void ReconnectViewUI::OnCancelClick() {
  Close();
  if (SnsGameManager* const session = SnsGameManager::instance()) session->GiveBackSearch();
  if (QuvGameManager* game = QuvGameManager::instance()) game->BattleToBuild();
}

void ReconnectViewUI::onWake() { *live<ReconnectViewUI> = this; }
