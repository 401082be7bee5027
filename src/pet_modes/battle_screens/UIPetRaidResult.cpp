/*
 * Ends a raid battle on screen: reports the end, waits for the answer, then shows the victory or
 * defeat panel with its rewards. Open starts the report, OnReported takes the answer and picks the
 * panel, and the click handlers lead on to the award panel or home. They share mWaitingResult,
 * which blocks the clicks while an answer or the way home is pending.
 */
#include "pet_modes/battle_screens/UIPetRaidResult.h"

#include "engine/object/Node.h"
#include "pet_modes/battle_screens/BesideHud.h"
#include "pet_modes/battle_screens/PetResults.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "pet_modes/battle_screens/UIPetResult.h"
#include "pet_modes/cards/UIPetSoulRef.h"
#include "pet_modes/dungeon_and_raid/UIPetRaidMap.h"
#include "pets/collection/PetManager.h"
#include "pets/requests/ServerPetRaidModel.h"

namespace QelPet {

DESCRIBE(UIPetRaidResult, Component) {
  PARTS(cUiRoots, pfbWinSoulRef, pfbDefeatSoulRef);
  HANDLERS(OnVictoryClick, OnHomeClick);
}

using ResultSk = UIPetResult::ResultSk;

Ref<UIPetRaidResult> UIPetRaidResult::Open() {
  const auto screen = openBesideHud<UIPetRaidResult>("UIPetRaidResult");
  screen->node().active(true);
  screen->Report();
  return screen;
}

void UIPetRaidResult::Report() {
  if (mUis.empty()) mUis = PetResults::panels(node(), cUiRoots);
  PetResults::showResources(false);
  // No panel has the index -1, so no result is picked before the answer.
  PetResults::show(mUis, -1);
  UIPetBattleManager::Close();
  mWaitingResult = true;
  PetManager::Instance()->SendPetRaidEndEvent({this, &UIPetRaidResult::OnReported});
}

// Without the alliance's state the report has failed: the defeat's panel has the way home.
void UIPetRaidResult::OnReported(const std::shared_ptr<ServerPetRaidModel>& raid) {
  mWaitingResult = false;
  const bool told = raid && raid->union_;
  // IsRaidWin is asked only once the raid's state has arrived; without it the result counts as not
  // won.
  const bool won = told && PetManager::Instance()->IsRaidWin();
  PetResults::show(mUis, static_cast<int>(won ? ResultSk::Victory : ResultSk::Defeat));
  if (!told) return;
  PetResults::showItems(won ? mWinSouls : mDefeatSouls, won ? pfbWinSoulRef : pfbDefeatSoulRef,
                        raid->ui_items);
  PetResults::playSound(won);
}

void UIPetRaidResult::OnVictoryClick() {
  if (!mWaitingResult) PetResults::show(mUis, static_cast<int>(ResultSk::Award));
}

void UIPetRaidResult::OnHomeClick() {
  if (mWaitingResult) return;
  // Nothing here clears it again, so a second tap can't start another trip home.
  mWaitingResult = true;
  PetResults::goHome(this, [] { UIPetRaidMap::ReOpen(); });
}

}  // namespace QelPet
