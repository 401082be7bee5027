/*
 * Asks the backend for the pet ladder and fills two lists from the answer: the players by rank,
 * and what each range of ranks is paid. Open keeps the callback and sends the request; the drawing
 * waits for the reply. The player's own rank is looked up in the rows received, while the awards
 * come from the local config.
 */
#include "pet_modes/pvp/SubPopupPetRankUI.h"

#include "config/pets/PetPvpConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "pet_modes/cards/PetLists.h"
#include "pet_modes/pvp/PetLadderConfCardUI.h"
#include "pet_modes/pvp/PetRankCardUI.h"
#include "pets/requests/SendPetPvpResultEvent.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"

namespace QelPet {

DESCRIBE(SubPopupPetRankUI, Component) {
  PARTS(goNormalRoot, pfbCard, txtMyRank, txtMyAward, txtNextAwardTime, pfbLadderCnf);
}

// The callback is stored before the request goes out, because ShowLadder calls it when the reply
// comes.
void SubPopupPetRankUI::Open(const Action& shown) {
  mUiShowDlg = shown;
  LoadNormalLadderData();
}

void SubPopupPetRankUI::LoadNormalLadderData() {
  askBackend(this, std::make_shared<SendGetPetLadderEvent>(), [this](const auto& answered) {
    const auto reply = answered->Data();
    // With an empty ladder the page is not activated and mUiShowDlg is not called; the award list
    // and the countdown are still set.
    if (!reply->ladders.empty()) ShowLadder(reply->ladders);
    ShowAwards();
  });
}

void SubPopupPetRankUI::ShowLadder(const Ladder& rows) {
  node().active(true);
  goNormalRoot->active(true);
  // Runs for a row of the list and hands the card its typed data; a row that is no PetRankCardUI
  // is left alone.
  const auto onRow = [](ZVTools::ScrollItem* row) {
    if (auto* const card = dynamic_cast<PetRankCardUI*>(row)) {
      card->Init(row->Data().as<std::shared_ptr<SendGetPetLadderEvent::PetLadderRankData>>());
    }
  };
  fillList(mPetLadderView, pfbCard.get(), pfbCard->node().parent(), rowsOf(rows), {},
           {this, onRow});
  mUiShowDlg();
  const std::string& self = player().GUID;
  // A player who is not among the rows received has no rank to show, so both own labels keep their
  // text.
  const auto own = std::ranges::find_if(rows, [&](const auto& row) { return row->uid == self; });
  if (own == rows.end()) return;
  txtMyRank->text(std::to_string((*own)->rank));
  const auto award = Conf::PetPvpConfManager::Instance()->GetAwardConf((*own)->rank);
  // A rank for which the config gives no award leaves the award label as it was.
  if (award) txtMyAward->text(std::to_string(award->reward_pet_coin));
}

void SubPopupPetRankUI::ShowAwards() {
  fillList(mLadderCfgView, pfbLadderCnf.get(), pfbLadderCnf->node().parent(),
           rowsOf(Conf::PetPvpConfManager::Instance()->AwardConfs()), {});
  auto* const countdown = QuvUI::AutoRefreshCoolDown::AddCoolDown(txtNextAwardTime);
  countdown->SetPreText(Conf::LangMappingKeys::petpvp_next_reward_time());
  countdown->SetEndTime(num::toInt(PlayerManager::instance()->PetRankAwardTime));
}

}  // namespace QelPet
