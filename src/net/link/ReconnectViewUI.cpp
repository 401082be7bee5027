#include "net/link/ReconnectViewUI.h"

#include "core/QELUtility.h"
#include "core/logs/StatisticsLog.h"
#include "engine/anim/StateAnimator.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/scenes/QuvGameManager.h"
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
  if (!global || !global->popupTips || !original) return;
  ReconnectViewUI* view = Node::instantiate(original, global->popupTips->node().parent());
  view->node().localPosition({});
  view->node().localScale(Vec3::one());
  view->mAnim = view->get<StateAnimator>();
  *live<ReconnectViewUI> = view;
}

void ReconnectViewUI::Close() {
  if (ReconnectViewUI* view = sInstance()) view->node().active(false);
}

void giveBackSearch() {
  Purse::earn({RESOURCE_Gold, QELUtility::GetMatchCost(player().GetTownCenterLevel())},
              {.action = StatisticsLog::USE_RESOURCE_WHERE_LIST::FindOpponent});
}

void ReconnectViewUI::OnCancelClick() {
  Close();
  giveBackSearch();
  if (QuvGameManager* game = QuvGameManager::instance()) game->BattleToBuild();
}

void ReconnectViewUI::onWake() { *live<ReconnectViewUI> = this; }
