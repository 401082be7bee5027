/*
 * Runs the HUD button that folds the mode buttons in and out, and starts the mode that is tapped.
 * Apart from the local replay, the mode handlers fold the buttons in through FoldIn, which reuses
 * the toggle in OnEntranceClick. Player battles and raids first ask CheckUnlockPetChallengeId
 * whether a configured challenge is cleared. The raid also needs the first dungeon cleared, and
 * its map opens only when the server's reply reaches OnPetRaidDataReceived.
 */
#include "pet_modes/UIPetEntrance.h"

#include "config/core/GameplayConfManager.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetDungeonConf.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle_screens/UIPetTutControl.h"
#include "pet_modes/cultivation/UICultivatePandora.h"
#include "pet_modes/cultivation/UIPetCultivateManager.h"
#include "pet_modes/dungeon_and_raid/UIPetMap.h"
#include "pet_modes/dungeon_and_raid/UIPetRaidMap.h"
#include "pet_modes/pvp/UIPetSearchOppo.h"
#include "pets/collection/PetManager.h"
#include "pets/requests/ServerPetRaidModel.h"
#include "shop/window/ShopUI.h"
#include "ui/controls/UIButtonEx.h"
#include "ui/hud/BuildUI.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UIPetEntrance, Component) {
  PARTS(cAnimName, etrAnim, btnEmpireRaid);
  HANDLERS(OnEntranceClick, OnDungeonClick, OnPetPvpClick, OnEmpireRaidClick, OnCultivateClick,
           OnPetShopClick, OnPetLuckyDrawClick, OnReplayLocalClick);
}

static constexpr const char* unlockKey = "UnlockPetPvpChallengeId";

static void tellToClear(const std::string& name) {
  const std::string words = Conf::LangMappingKeys::notication_buy_soul_hint();
  showTip(text::format(words, {Conf::LangMappingKeys::GetStringEx(name)}));
}

Ref<UIPetEntrance> UIPetEntrance::Open() {
  // Callers get null until pets are released.
  if (!PetManager::IsRelease()) return nullptr;
  // The screen becomes a sibling of the training button.
  Node* const hud = QuvGameManager::instance()->buildUI->btnTraining->node().parent();
  return openScreen<UIPetEntrance>("pets/atlasuis", UIResName, hud);
}

void UIPetEntrance::OnEntranceClick() {
  SnsGameManager::instance()->BindAllSendData();
  CheckPetPvpButton();
  bShow = !bShow;
  const auto fold = etrAnim->state(cAnimName);
  fold->speed = bShow ? 1 : -1;
  // Playing backward from time 0 would be over at once, so a stopped clip first jumps to its end.
  // A clip still running keeps its time and turns round where it is: stopped halfway through
  // unfolding, it runs back only that half.
  if (!bShow && !etrAnim->playing()) fold->time = fold->length();
  etrAnim->play(cAnimName);
  UIPetTutControl::SetComplete(&node());
}

void UIPetEntrance::FoldIn() {
  // The toggle flips bShow, so setting it to true first makes the result folded from either state.
  // The toggle's other steps, such as the tutorial mark, run as well.
  bShow = true;
  OnEntranceClick();
}

// The key names a gameplay setting whose value is the challenge id. The tip falls back to that raw
// id when no dungeon row matches it.
bool UIPetEntrance::CheckUnlockPetChallengeId(const std::string& key, bool showMsg) {
  const std::string id = Conf::GameplayConfManager::Instance()->GetFieldVal(key);
  if (PetManager::Instance()->CheckChallengeClear(id)) return true;
  if (showMsg) {
    const auto row = Conf::PetConfManager::Instance()->GetDungeonConf(id);
    tellToClear(row ? row->name : id);
  }
  return false;
}

void UIPetEntrance::CheckPetPvpButton() {
  Node* const button = node().find("uiRoot/btns/grid/btnPetPvp");
  if (!button) return;
  button->active(true);
  // A locked mode is greyed, not hidden. Passing false keeps this refresh from showing a tip at
  // each toggle.
  QuvUIUtility::SetSpriteGray(button, CheckUnlockPetChallengeId(unlockKey, false) ? 0 : 1, false);
}

void UIPetEntrance::OnDungeonClick() {
  PetManager::Instance()->EnterDungeon();
  // The map can come back empty, and then there is nothing to fill.
  if (const auto map = UIPetMap::Open()) map->InitData();
  FoldIn();
}

void UIPetEntrance::OnPetPvpClick() {
  FoldIn();
  // The buttons are already folded here, so a locked mode leaves just the tip on screen.
  if (!CheckUnlockPetChallengeId(unlockKey, true)) return;
  SnsGameManager::instance()->BindAllSendData();
  PetManager::Instance()->EnterPvp();
  UIPetSearchOppo::Open();
}

void UIPetEntrance::OnEmpireRaidClick() {
  FoldIn();
  if (!CheckUnlockPetChallengeId(unlockKey, true)) return;
  const auto first = Conf::PetConfManager::Instance()->FirstDungeon();
  if (!first) return;
  // Second gate, after the shared unlock challenge: the first dungeon must be cleared before the
  // server is asked.
  if (!PetManager::Instance()->CheckChallengeClear(first->challenge_id)) {
    tellToClear(first->name);
    if (btnEmpireRaid) QuvUIUtility::SetSpriteGray(btnEmpireRaid.get(), 1, true);
    return;
  }
  PetManager::Instance()->SendGetPetRaidStatusEvent({this, &UIPetEntrance::OnPetRaidDataReceived});
}

void UIPetEntrance::OnPetRaidDataReceived(const std::shared_ptr<ServerPetRaidModel>& raid) {
  // A nonzero code refuses, and so does a player record with is_disabled of 1 or more. Without a
  // player record the code alone decides.
  const bool refused = raid->code != 0 || (raid->player && raid->player->is_disabled >= 1);
  // Set in both directions, so an accepted reply takes away the grey that an earlier refusal left.
  if (btnEmpireRaid) QuvUIUtility::SetSpriteGray(btnEmpireRaid.get(), refused ? 1 : 0, true);
  if (refused) return;
  PetManager::Instance()->EnterRaid();
  UIPetRaidMap::OpenMapView(raid);
}

void UIPetEntrance::OnCultivateClick() {
  UIPetCultivateManager::Open();
  FoldIn();
}

void UIPetEntrance::OnPetShopClick() {
  FoldIn();
  auto* const shop = QuvGameManager::instance()->ShopUI->get<::ShopUI>();
  shop->Init();
  // The handler takes a plain number, hence the cast from the enum.
  shop->OnVipShopClick(static_cast<int>(::ShopUI::VipShopSk::Pet));
}

void UIPetEntrance::OnPetLuckyDrawClick() {
  FoldIn();
  UICultivatePandora::Open();
}

void UIPetEntrance::OnReplayLocalClick() { PetReplayManager::Instance()->StartLocalReplay(); }

}  // namespace QelPet
