/*
 * Opens the alliance window and asks alliance members for help with a building. BOViewEmpire picks
 * the content of the shared window from the current scene and the player's membership. BOUnionHelp
 * sets its look in Init from the last request recorded for the building, and its click sends a new
 * request under the same uID.
 */
#include "base_ui/BOViewEmpire.h"

#include "alliance/EmpireAndRankUI.h"
#include "alliance/GuildInfoData.h"
#include "alliance/QelJoinUnionManager.h"
#include "alliance/UnionHelpStatusData.h"
#include "base/BuildSceneManager.h"
#include "base/HomeBase.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/FriendSceneManager.h"
#include "game/LevelSaveData.h"
#include "game/PlayerData.h"
#include "game/PlayerManager.h"
#include "game/QELBuilding.h"
#include "game/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/SnsGameManager.h"
#include "ui/AutoRefreshCoolDown.h"

using Conf::LangMappingKeys;
using TabGroup = EmpireAndRankUI::TabGroup;

DESCRIBE(BOViewEmpire, BuildingOperate) { HANDLERS(OnClick); }

// On a friend's scene the window shows the opponent's guild; on any scene other than that or the
// player's own base the click does nothing. At home, GuildInfo is dereferenced before HasGuild is
// read, so it must exist even for a player without a guild.
void BOViewEmpire::OnClick() {
  const Ref<EmpireAndRankUI> window = QuvGameManager::instance()->empireAndRankUI;
  if (home::sceneAs<FriendSceneManager>()) {
    return window->Init(PlayerManager::instance()->Opponent->GuildInfo);
  }
  if (!home::sceneAs<BuildSceneManager>()) return;
  const PlayerData& player = home::player();
  const GuildInfoData& guild = *player.GuildInfo;
  if (!guild.HasGuild) return window->Init(TabGroup::NoEmpire);
  // With a minimum of 3 and a donated count of 2 the total is 5: a player at 4 gets tab 1, while
  // at 5 the selected tab stays as it was.
  const int challenges =
      LevelSaveData::Instance()->m_PlayerChallengeMinCount + guild.EmpireChallengeDonateCount;
  if (player.EmpireChallengeCount < challenges) {
    // Set before Init, so that the window opens with this selection already in place.
    window->m_TabGroups[static_cast<int>(TabGroup::Joined)].m_SelectedTabIndex = 1;
  }
  window->Init(TabGroup::Joined);
}

DESCRIBE(BOUnionHelp, BuildingOperate) {
  // PART pairs the field with the explicit name "Info", where PARTS gives field names alone.
  PART(txtInfo, "Info");
  HANDLERS(OnClick);
}

// The button is grey until it makes sense to ask again. The server decides about it.
void BOUnionHelp::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  txtInfo->text(LangMappingKeys::GetString("Request"));
  const auto grey = [this](float share) {
    for (const Ref<Widget>& widget : mWidgets) widget->grey = share;
  };
  // Undoes the grey of an earlier Init before the new state is worked out; a building with no
  // recorded request keeps this look.
  grey(0);
  const auto asked = QelTut::QelJoinUnionManager::Instance()->GetHelpItem(building->uID);
  if (!asked) return;
  auto* constants = Conf::GameplayConfManager::Instance();
  // With a last request at 1000 and an interval of 600, again is 1600: at 1599 the countdown
  // shows, at 1600 the request limit is checked instead.
  const int again = asked->lastRequestTime + constants->GetConfField(cIntervalKey);
  if (home::now() < again) {
    grey(1);
    txtInfo->text("");
    auto* countdown = QuvUI::AutoRefreshCoolDown::AddCoolDown(txtInfo);
    countdown->SetPreText(LangMappingKeys::GetString("EWAR_REMAIN_TIME"));
    countdown->SetEndTime(again);
  } else if (asked->currentRequestTime >= constants->GetConfField(cTimeKey)) {
    // Reached only once the interval is over, so a running countdown takes precedence over the
    // limit. With a limit of 3, a count of 3 turns the button grey and 2 leaves it active.
    grey(1);
    txtInfo->text("!!");
  }
}

void BOUnionHelp::OnClick() {
  SnsGameManager::instance()->BindAllSendData();
  // The uID is the key under which Init looks up the request through GetHelpItem.
  QelTut::QelJoinUnionManager::Instance()->SendUnionHelp(mBuilding->uID);
  home::unselect(mBuilding->node());
}
