/*
 * Opens the alliance window and lets the player ask the alliance for help with the selected
 * building. For the help button, Show derives the whole look from the last request stored for the
 * building's uID: ready, counting down, or used up for today. Init calls it, and so does the end
 * of the countdown, so the button moves on by itself while it stays on screen.
 */
#include "base_ui/building_buttons/BOViewEmpire.h"

#include "alliance/guild/QelJoinUnionManager.h"
#include "alliance/guild/UnionHelpStatusData.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/buildings/QELBuilding.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/FriendSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"

using Conf::LangMappingKeys;

DESCRIBE(BOViewEmpire, BuildingOperate) { HANDLERS(OnClick); }

void BOViewEmpire::OnClick() {
  const Ref<EmpireAndRankUI> window = QuvGameManager::instance()->empireAndRankUI;
  // On a visit the window shows the guild of the opponent, at home the player's own; other scenes
  // open nothing.
  if (QELCamera::ActiveScene<FriendSceneManager>()) {
    return window->Init(PlayerManager::instance()->Opponent->GuildInfo);
  }
  if (QELCamera::ActiveScene<BuildSceneManager>()) window->InitOwn();
}

DESCRIBE(BOUnionHelp, BuildingOperate) {
  PART(txtInfo, "Info");
  HANDLERS(OnClick);
}

void BOUnionHelp::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  Show();
}

// The button is grey until it makes sense to ask again. The server decides about it.
void BOUnionHelp::Show() {
  auto* countdown = QuvUI::AutoRefreshCoolDown::AddCoolDown(txtInfo);
  countdown->ClearCd();  // of the building that was selected before
  txtInfo->node().active(true);
  txtInfo->text(LangMappingKeys::GetString("Request"));
  const auto grey = [this](float share) {
    for (const Ref<Widget>& widget : mWidgets) widget->grey = share;
  };
  // Starts from the usable look, since the same widgets may still be grey from an earlier call. A
  // building without a stored request stays like this.
  grey(0);
  const auto asked = QelTut::QelJoinUnionManager::Instance()->GetHelpItem(mBuilding->uID);
  if (!asked) return;
  auto* constants = Conf::GameplayConfManager::Instance();
  // With a last request at 1000 and an interval of 600, asking is possible again from 1600 on.
  const int again = asked->lastRequestTime + constants->GetConfField(cIntervalKey);
  constexpr int day = 86400;
  // Compares whole day numbers, not a span of 24 hours: 86399 / 86400 is 0 and 86400 / 86400 is 1,
  // so one second can begin a new day and free the button from the daily limit.
  const bool askedToday = asked->lastRequestTime / day == serverNow() / day;
  // The interval is tested before the daily limit, so after the last request of the day the
  // countdown shows first and the marks follow when it ends.
  if (serverNow() < again) {
    grey(1);
    txtInfo->text("");
    countdown->SetPreText(LangMappingKeys::EWAR_REMAIN_TIME());
    countdown->SetEndTime(again);
    countdown->SetCompleteDlg({this, &BOUnionHelp::Show});
  } else if (askedToday && asked->currentRequestTime >= constants->GetConfField(cTimeKey)) {
    grey(1);
    txtInfo->text("!!");
  }
}

void BOUnionHelp::OnClick() {
  QelTut::QelJoinUnionManager::Instance()->SendUnionHelp(mBuilding->uID);
  // Deselects the building once the request is sent.
  home::unselect(mBuilding->node());
}
