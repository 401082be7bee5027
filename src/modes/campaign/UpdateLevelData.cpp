/*
 * Reports the result of a challenge that comes with the program and books the answer. The
 * constructor fills the whole request, and response then handles the code. Success stores
 * resources, items and stars, while code -1 stores the resources alone. The result screen is told
 * in each case, if it exists. The stars go to the challenge held by the session, not to the one
 * given to the constructor, so the session must still hold the one that was fought.
 */
#include "modes/campaign/UpdateLevelData.h"

#include "battle_session/hud/BattleChooseUI.h"
#include "battle_session/hud/ResultUI.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "game/AtHand.h"
#include "game/layouts/LevelSaveData.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/ServerResData.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/campaign/SinglePlayData.h"
#include "net/requests/Reply.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "tutorial/QelTutorialManager.h"

namespace SinglePlayEvents {

DESCRIBE(UpdateLevelData, CommonSnsEvent) {}

UpdateLevelData::UpdateLevelData(int g, int f, int s,
                                 const std::shared_ptr<LevelSaveData_Challenge>& challenge)
    : CommonSnsEvent("api.setSingleLevelData"), mStar(s) {
  SetJsonData("gold", g);
  SetJsonData("oil", f);
  SetJsonData("star", s);
  SetJsonData("fought", int(BattleSceneManager::HasFought()));
  // Without a challenge the id is sent empty.
  SetJsonData("id", challenge ? challenge->UniqueId() : "");
}

void UpdateLevelData::response(int code) {
  if (code == 0) {
    setRes();
    if (mResponseData->contains("items")) {
      mLoots = ItemDataManager::deserializeItems(mResponseData->get("items"));
    }
    for (const auto& item : mLoots) ItemDataManager::Instance()->setRecvItem(item);
    StoreStars();
  } else if (code == -1) {
    setRes();
    showTip(Conf::LangMappingKeys::IET_EMPIRECHALL_NOCOUNT());
  } else {
    CommonSnsEvent::response(code);
  }
  const Ref<ResultUI> result = QuvGameManager::instance()->resultUI;
  // With no items the screen gets null, otherwise the first item alone, though all were put into
  // the inventory above.
  if (result) result->ResultCome(code == 0, mLoots.empty() ? nullptr : mLoots[0]);
}

void UpdateLevelData::StoreStars() {
  const Ref<BattleChooseUI> menu = QuvGameManager::instance()->battleChooseUI;
  const auto& challenge = SnsGameManager::instance()->challenge;
  if (challenge && mStar > challenge->mStar) {
    // The menu takes the difference, so it must be told before mStar is overwritten. From 1 star
    // to 3 it gets 2; fewer or equal stars change nothing.
    menu->UpdateSinglePlayStar(mStar - challenge->mStar);
    challenge->mStar = mStar;
  }
  const auto stage = challenge ? challenge->mStage.lock() : nullptr;
  // ChallengeId is compared here without the difficulty at its end, while RefreshLevelData
  // compares the full "Stage5_S4M10_0".
  const bool last = challenge && (challenge->m_Difficulty == LevelSaveData_Difficulty::Boss ||
                                  challenge->ChallengeId() == "Stage5_S4M10");
  if (stage && last && challenge->mStar > 0) stage->mFinished = true;
  SinglePlayData& campaign = *PlayerManager::instance()->singleData;
  // The energy is booked even when the session has no challenge; only the missions below need one.
  campaign.TakeEnergy(*mResponseData);
  menu->UpdateEnergyString(campaign.mCurrentEnergy);
  if (!challenge) return;
  guarded("the missions of battles", [&] {
    QelTut::QelTutorialManager::Instance()->SetTutPveMission();
    QelTut::QelTutorialManager::Instance()->SetPveMission(challenge->UniqueId());
  });
}

void UpdateLevelData::setRes() {
  if (!mResponseData) return;
  PlayerData& player = ::player();
  const auto left = recordOf<ServerResData>(mResponseData);
  // Negative amounts are skipped and the others capped at the maximum before they are stored.
  // BattleLoot is therefore given what the player really holds.
  if (left->gold >= 0) player.InitGold(std::min(left->gold, player.GetGoldMax()));
  if (left->oil >= 0) player.InitFood(std::min(left->oil, player.GetFoodMax()));
  if (Conf::GameSettingsConfManager::Instance()->HasCheckGoldFood()) {
    SnsGlobal::instance()->BattleLoot(player.GetGold(), player.GetFood());
  }
}

}  // namespace SinglePlayEvents
