/*
 * Shows how a raid battle ended. Open creates the screen on first use and starts Report, which
 * sends the end of the raid to the server; the answer arrives in OnReported and selects the
 * victory or defeat panel. A click on victory moves on to the award panel, and the home click
 * leads back to the raid map. mWaitingResult makes both clicks do nothing until the answer is
 * there.
 */
#include "pet_modes/UIPetRaidResult.h"

#include "engine/object/Node.h"
#include "pet_modes/BesideHud.h"
#include "pet_modes/PetResults.h"
#include "pet_modes/UIPetBattleManager.h"
#include "pet_modes/UIPetRaidMap.h"
#include "pet_modes/UIPetResult.h"
#include "pet_modes/UIPetSoulRef.h"
#include "pets/PetManager.h"
#include "pets/ServerPetRaidModel.h"
#include "ui/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UIPetRaidResult, Component) {
  PARTS(cUiRoots, pfbWinSoulRef, pfbDefeatSoulRef);
  HANDLERS(OnVictoryClick, OnHomeClick);
}

using ResultSk = UIPetResult::ResultSk;

Ref<UIPetRaidResult> UIPetRaidResult::Open() {
  static Static<Ref<UIPetRaidResult>> opened;
  Ref<UIPetRaidResult>& screen = *opened;
  if (!screen) {
    screen = openBesideHud<UIPetRaidResult>("UIPetRaidResult");
  }
  screen->node().active(true);
  screen->Report();
  return screen;
}

void UIPetRaidResult::Report() {
  // The panels are looked up from cUiRoots once and kept, because the same screen can report
  // again.
  if (mUis.empty()) mUis = PetResults::panels(node(), cUiRoots);
  PetResults::showResources(false);
  // No ResultSk has the value -1, since they run from 0 to 2, so no result is selected while the
  // answer is pending.
  PetResults::show(mUis, -1);
  UIPetBattleManager::Close();
  mWaitingResult = true;
  PetManager::Instance()->SendPetRaidEndEvent({this, &UIPetRaidResult::OnReported});
}

// Without the alliance's state the report has failed: the defeat's panel has the way home.
void UIPetRaidResult::OnReported(const std::shared_ptr<ServerPetRaidModel>& raid) {
  mWaitingResult = false;
  const bool told = raid && raid->union_;
  // IsRaidWin is asked only after a usable answer; otherwise the result counts as a defeat.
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
  // Raised again so that a second tap can't start the way home twice.
  mWaitingResult = true;
  PetResults::goHome(this, [] { UIPetRaidMap::ReOpen(); });
}

}  // namespace QelPet
