/*
 * Runs the entrance button of the alliance war and opens the screen that fits the current calendar
 * phase. Open creates the controller from its prefab and keeps it in live, and Init greys or
 * lights the button and asks for the calendar. A press asks for the calendar again, and DoEntrance
 * then picks the screen from that answer. Reinit repeats Init on the live controller, for instance
 * after guild membership has changed.
 */
#include "alliance/EWarUIController.h"

#include "alliance/EWarBattleMap.h"
#include "alliance/EWarDataManager.h"
#include "alliance/EWarFree.h"
#include "alliance/EWarNextSignUp.h"
#include "alliance/EWarSettlement.h"
#include "alliance/EWarSignUp.h"
#include "alliance/EWarStatistics.h"
#include "alliance/GuildInfoData.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/modes/EWarConfManager.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Image.h"
#include "game/PlayerData.h"
#include "game/PlayerManager.h"
#include "game/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/SnsGlobal.h"
#include "ui/PopupTips.h"
#include "ui/UIButtonEx.h"

// The controller opened last, or null. Open sets it, Reinit reads it and onDestroy clears it.
static Static<Ref<EWar::EWarUIController>> live;

namespace EWar {

DESCRIBE(EWarUIController, Component) {
  PARTS(uiRoot, btnEWarEntrance);
  HANDLERS(OnEntranceClick);
}

void EWarUIController::Open(Node* uiRoot) {
  // With the feature switched off nothing is created and live keeps its old value, so Reinit has
  // to allow for null.
  if (!Conf::GameSettingsConfManager::Instance()->HasEWar()) return;
  *live = Node::instantiate(Resources::load<EWarUIController>("EWar/EWarUIController"), uiRoot);
  (*live)->node().localPosition({});
  (*live)->node().localScale(Vec3::one());
  (*live)->Init();
}

void EWarUIController::Reinit() {
  if (*live) (*live)->Init();
}

void EWarUIController::OnEntranceClick() {
  // Without a guild the press ends in a tip: mEntering stays as it was and no calendar is
  // requested.
  if (!PlayerManager::instance()->Player->GuildInfo->HasGuild) {
    return SnsGlobal::instance()->popupTips->PushTip(
        Conf::LangMappingKeys::GetString("PMT_JOIN_GUILD"));
  }
  // Set before the request, so that DoEntrance finds it true even if the callback runs at once.
  mEntering = true;
  EWarDataManager::Instance()->LoadUsrEWarCalendarData({this, &EWarUIController::DoEntrance});
}

void EWarUIController::onDestroy() {
  // Clears the reference only if it is still this object. When a second Open has already replaced
  // it, the late end of the first controller must not wipe out the new one.
  if (*live == this) *live = nullptr;
}

void EWarUIController::Init() {
  const bool member = PlayerManager::instance()->Player->GuildInfo->HasGuild;
  // Sets grey both ways, 0 for a member and 1 for anyone else, so a repeated Init also relights a
  // button that was grey before.
  for (Image* const plate : btnEWarEntrance->node().allBelow<Image>(true)) {
    plate->grey = member ? 0 : 1;
  }
  // A player without a guild loads neither config nor calendar, so mEWarCfg and mEWarData keep
  // what they held.
  if (!member) return;
  mEWarCfg = Conf::EWarConfManager::Instance()->Data();
  EWarDataManager::Instance()->LoadUsrEWarCalendarData(
      {this, &EWarUIController::OnCalendarReceived});
}

// Takes the manager's current data; also called directly by DoEntrance, so that a press works on
// the newest answer.
void EWarUIController::OnCalendarReceived() { mEWarData = EWarDataManager::Instance()->Data(); }

void EWarUIController::DoEntrance() {
  // Two quick presses send two requests but leave one flag: the first answer reads true and resets
  // it, the second reads false and stops, so one screen opens. A press made after the first answer
  // sets the flag again and opens normally.
  if (!std::exchange(mEntering, false)) return;  // the button was pressed twice
  OnCalendarReceived();
  const auto phase = EWarDataManager::Instance()->ActiveCalendar();
  if (!phase) return;
  // Screens are opened under the parent of ShopUI, as its siblings, and not under this controller.
  Node* const screens = QuvGameManager::instance()->ShopUI->parent();
  const std::string& state = phase->state;
  // Has to come before the is_sign_up test, or a side that has not signed up yet could never reach
  // the sign-up screen.
  if (state == "signup") return EWarSignUp::Open(screens);
  // Covers the remaining states for a side that is not signed up: "battle" with is_sign_up 0 opens
  // EWarNextSignUp, with 1 it goes on to EWarBattleMap. mEWarData must be set by now.
  if (mEWarData->is_sign_up < 1) return EWarNextSignUp::Open(screens);
  if (state == "ready" || state == "battle") return EWarBattleMap::AsyncOpen(screens);
  if (state == "settlement") return EWarSettlement::Open(screens);
  if (state == "free") return EWarFree::Open(screens);
  // Last case: a signed-up side in a state not named here gets no screen.
  if (state == "statistics") EWarStatistics::Open(screens, -1, 0);
}

}  // namespace EWar
