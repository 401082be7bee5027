/*
 * Reports a finished pet battle to the server and shows the outcome once it is known. Open calls
 * Report, which puts the battle HUD away, ends the recording, sends the stars and starts Query.
 * Two answers then arrive independently: OnReported fills the rewards, while Query repeats until
 * its reply has code 0 and ShowResult can run. The close button is held back by mWaitingResult
 * until the first query reply and then leads to the search for opponents.
 */
#include "pet_modes/battle_screens/UIPetPvpResult.h"

#include "battle_session/scenes/HighLimitSceneManger.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Label.h"
#include "game/scenes/QELCamera.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/PvpBattleResult.h"
#include "pet_modes/battle_screens/BesideHud.h"
#include "pet_modes/battle_screens/PetResults.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "pet_modes/cards/PetLists.h"
#include "pet_modes/cards/UIPetSoulRef.h"
#include "pet_modes/pvp/UIPetSearchOppo.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/requests/SendPetPvpResultEvent.h"
#include "social/profile/PlayerAvatar.h"

namespace QelPet {

DESCRIBE(UIPetPvpResult::UIPlayerInfoRef) { FIELDS(avatar, txtNickname, txtRank); }

void UIPetPvpResult_UIPlayerInfoRef::RefreshUI(const PlayerInfo& info) {
  showPlayer(avatar, info.avatar, info.avatar_frame);
  txtNickname->text(info.nickname);
  txtRank->text(info.StrRank());
}

DESCRIBE(UIPetPvpResult, Component) {
  PARTS(goVictory, goDefeat, player, oppo, txtPromoteRank, txtBestRank, txtPetCoin, pfbSoulRef);
  HANDLERS(OnCloseClick);
}

Ref<UIPetPvpResult> UIPetPvpResult::Open() {
  const auto screen = openBesideHud<UIPetPvpResult>("UIPetPvpResult");
  screen->Report();
  return screen;
}

void UIPetPvpResult::Report() {
  PetResults::showResources(false);
  UIPetBattleManager::Close();
  // Neither outcome may be seen until ShowResult knows which one applies.
  goVictory->active(false);
  goDefeat->active(false);
  txtPetCoin->text("");
  mWaitingResult = true;
  PetReplayManager::Instance()->EndRecord();
  PetManager::Instance()->SetPvpBattleResult(QELCamera::ActiveScene<HighLimitSceneManger>()->star(),
                                             {this, &UIPetPvpResult::OnReported});
  run(Query());
}

void UIPetPvpResult::OnReported(const std::shared_ptr<SendPetPvpResultEvent_ServerData>& reply) {
  // A refused report leaves the rewards unfilled, but the query for the outcome goes on by itself.
  if (reply->code != 0) return tellRefusal(reply->msg, reply->code);
  tip(reply->msg);
  if (reply->drop_extra < 1) tip(Conf::LangMappingKeys::notication_no_holy_drop());
  PetResults::showItems(mUiSouls, pfbSoulRef, reply->ui_items);
}

// The server may need some time. Who does not want to wait for it leaves after its first answer.
Routine UIPetPvpResult::Query() {
  // Each question waits a second, the first one included, which also spaces out the repeats.
  co_await seconds(1);
  PetManager::Instance()->SendPvpQueryResult({this, [this](const auto& reply) {
                                                mData = reply;
                                                // Cleared by any reply, even one without a result,
                                                // so the player can leave while the questions go on.
                                                mWaitingResult = false;
                                                if (reply->code == 0) return ShowResult();
                                                // Starts a new routine with its own wait; the chain
                                                // ends with the first reply whose code is 0.
                                                run(Query());
                                              }});
}

void UIPetPvpResult::ShowResult() {
  // A reply without battle_result counts as a defeat.
  const bool won = mData->battle_result && mData->battle_result->is_win > 0;
  node().find("Wait")->active(false);
  goVictory->active(won);
  goDefeat->active(!won);
  tip(mData->msg);
  // Players and promotion are filled in only after a win; the best rank and the coins below are
  // shown either way.
  if (won) {
    if (mData->player) player.RefreshUI(*mData->player);
    if (mData->oppo) oppo.RefreshUI(*mData->oppo);
    txtPromoteRank->text(std::to_string(mData->promote_rank));
    auto* const promotion = get<ClipPlayer>();
    // A win that brings no promotion plays no animation.
    if (promotion && mData->promote_rank > 0) promotion->play();
  }
  txtBestRank->text(std::to_string(mData->best_rank));
  txtPetCoin->text(std::to_string(mData->obtain_pet_coin));
}

void UIPetPvpResult::OnCloseClick() {
  // The first accepted tap sets mLeaving, and further taps during the fade end here, so goHome
  // runs once. A tap while still waiting returns before the exchange and leaves the flag unset.
  if (mWaitingResult || std::exchange(mLeaving, true)) return;
  PetResults::goHome(this, [] { UIPetSearchOppo::Open(); });
}

}  // namespace QelPet
