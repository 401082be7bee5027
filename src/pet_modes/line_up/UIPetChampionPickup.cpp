/*
 * Adapts the line-up screen for battles between players to the championship. A start is sent
 * through the current season, and its reply either leads into battle or shows the refusal. Once
 * covered, the screen reports the entry, builds the battle scene and removes itself with the queue
 * below it.
 */
#include "pet_modes/line_up/UIPetChampionPickup.h"

#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Label.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/championship/ChampionshipManager.h"
#include "net/requests/AskBackend.h"
#include "net/requests/BaseServerData.h"
#include "pet_modes/battle/PetPvpStatusData.h"
#include "pet_modes/cards/PetLists.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/requests/SendPetChampionStartEvent.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/windows/UICustomQueueManager.h"

namespace QelPet {

DESCRIBE(UIPetChampionPickup, UIPetPvpPickup) {}

using Championship::ChampionshipManager;

Ref<UIPetChampionPickup> UIPetChampionPickup::Open(
    const std::shared_ptr<Championship::PetQualifierOppoData>& /*prepared*/) {
  // The kind of battle set in the pet manager chooses between the two layouts, so it has to be set
  // before Open.
  const bool cross = PetManager::Instance()->BattleSk() == EBattleSk::CrossChampion;
  const auto screen = NewUI<UIPetChampionPickup>(
      ChampionshipManager::AB_Res, cross ? "UIPetCrossChampionPickup" : "UIPetChampionPickup");
  if (screen) screen->Show();
  return screen;
}

void UIPetChampionPickup::LoadEmModeData() {
  UIPetPvpPickup::LoadEmModeData();
  // The start button depends on who is placed, so it is checked after the line-up has loaded.
  CheckChallengeStatus();
}

// Its cool-down cannot be bought off.
void UIPetChampionPickup::RefreshUI() {
  // Comes before the early return, so the button is hidden even when no status has arrived.
  btnClearCd->active(false);
  const auto& told = PetManager::Instance()->PetPvpStatus();
  if (!told || !told->status) return;
  CountDown(told->status->next_attack_ts);
  txtChallengeTimes->text(fmt::format("x{}", told->status->energy_num));
}

std::string UIPetChampionPickup::RankText(int rank) const {
  // A negative rank means none; 0 is printed as a number.
  return rank < 0 ? Conf::LangMappingKeys::EWAR_NONE() : std::to_string(rank);
}

void UIPetChampionPickup::OnChallegeClick() {
  auto* const season = ChampionshipManager::Current();
  if (mUiPending || !season) return;
  // Blocks further clicks until the reply; TakeLineUps runs before LocalBattleData is read for the
  // request.
  mUiPending = true;
  TakeLineUps();
  season->SendBattleStartEvent(
      LocalBattleData(), {this, [this](const auto& answered) {
                            mUiPending = false;
                            const auto request =
                                std::dynamic_pointer_cast<SendPetChampionStartEvent>(answered);
                            // An answer of another type ends the attempt quietly, with the button
                            // usable again.
                            if (!request) return;
                            const auto reply = request->Data();
                            if (reply->code == 0) return EnterBattle();
                            tellRefusal(reply->msg, reply->code);
                          }});
}

void UIPetChampionPickup::OnCovered() {
  auto* const season = ChampionshipManager::Current();
  mUiPending = false;
  // Without a season there is nothing to enter, so the cover is lifted and the screen stays.
  if (!season) return CloudFadeUI::instance()->FadeOut();
  season->SendBattleEnterEvent();
  QuvGameManager::instance()->BuildToPetPvp();
  ClearUI();
}

// With all screens of the championship below it.
void UIPetChampionPickup::ClearUI() {
  // The node is passed as a parameter because a coroutine copies its parameters into its own
  // frame, while captures would die with the lambda. Waiting for the end of the frame lets the
  // running handler finish before its screen is destroyed. Clearing the queue may already have
  // removed the screen, hence the test.
  const auto clear = [](Ref<Node> screen) -> Routine {
    co_await endOfFrame();
    QuvUI::UICustomQueueManager::Instance()->Clear();
    if (screen) screen->destroy();
  };
  run(clear(&node()));
}

}  // namespace QelPet
