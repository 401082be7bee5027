/*
 * Puts the war's entrance on the home screen and leads a click to the screen that fits the phase.
 * Opening and Reinit both run Init, which greys the button for a player without a guild and
 * fetches the calendar for a member. A click asks for the calendar again and goes on in DoEntrance
 * only through the callback. There the phase and the alliance's sign-up decide which screen opens.
 */
#include "alliance/war/EWarUIController.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/war/EWarDataManager.h"
#include "alliance/war/EWarFree.h"
#include "alliance/war/EWarNextSignUp.h"
#include "alliance/war_map/EWarBattleMap.h"
#include "alliance/war_preparation/EWarSignUp.h"
#include "alliance/war_results/EWarSettlement.h"
#include "alliance/war_results/EWarStatistics.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/modes/EWarConfManager.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Image.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "ui/controls/UIButtonEx.h"
#include "ui/windows/OpenScreen.h"

namespace EWar {

DESCRIBE(EWarUIController, Component) {
  PARTS(uiRoot, btnEWarEntrance);
  HANDLERS(OnEntranceClick);
}

void EWarUIController::Open(Node* uiRoot) {
  // Where the settings have no war, no controller is created, and Reinit then finds none and does
  // nothing.
  if (!Conf::GameSettingsConfManager::Instance()->HasEWar()) return;
  *live<EWar::EWarUIController> =
      Node::instantiate(Resources::load<EWarUIController>("EWar/EWarUIController"), uiRoot);
  (*live<EWar::EWarUIController>)->node().localPosition({});
  (*live<EWar::EWarUIController>)->node().localScale(Vec3::one());
  (*live<EWar::EWarUIController>)->Init();
}

void EWarUIController::Reinit() {
  if (*live<EWar::EWarUIController>) (*live<EWar::EWarUIController>)->Init();
}

void EWarUIController::OnEntranceClick() {
  // The grey button still takes clicks; a player without a guild gets a tip instead of a request.
  if (!player().GuildInfo->HasGuild) {
    return showTip(Conf::LangMappingKeys::PMT_JOIN_GUILD());
  }
  EWarDataManager::Instance()->AskForCalendar({this, &EWarUIController::DoEntrance});
}

void EWarUIController::Init() {
  const bool member = player().GuildInfo->HasGuild;
  for (Image* const plate : btnEWarEntrance->node().allBelow<Image>(true)) {
    plate->grey = member ? 0 : 1;
  }
  // The greying comes before this return, so it also takes effect when a player has just lost his
  // guild.
  if (!member) return;
  EWarDataManager::Instance()->LoadUsrEWarCalendarData(
      {this, &EWarUIController::OnCalendarReceived});
}

void EWarUIController::OnCalendarReceived() { mEWarData = EWarDataManager::Instance()->Data(); }

void EWarUIController::DoEntrance() {
  // The manager may hold a newer record than the one from Init, or the first one; is_sign_up below
  // is read from this copy.
  OnCalendarReceived();
  const auto phase = EWarDataManager::Instance()->ActiveCalendar();
  // Before the first phase there is nothing to enter, and the click has no effect.
  if (!phase) return;
  Node* const screens = screenLayer();
  const std::string& state = phase->state;
  // Has to stand before the sign-up check: in this phase an alliance with is_sign_up 0 must still
  // reach the screen where it can join.
  if (state == "signup") return EWarSignUp::Open(screens);
  // From here on, an alliance that did not sign up sees the wait for the next war, whatever the
  // phase.
  if (mEWarData->is_sign_up < 1) return EWarNextSignUp::Open(screens);
  if (state == "ready" || state == "battle") return EWarBattleMap::AsyncOpen(screens);
  if (state == "settlement") return EWarSettlement::Open(screens);
  if (state == "free") return EWarFree::Open(screens);
  if (state == "statistics") EWarStatistics::Open(screens, -1, 0);
}

}  // namespace EWar
