/*
 * Sends the outcome of a table challenge to the server and books the answer on the player. SetData
 * fills the request and must come first, since OnReceived books the stars under the configuration
 * kept there. On success OnReceived updates resources, items, stars, energy, hero slots and shop,
 * in that order. On the other codes it changes at most the resources. Each path through OnReceived
 * ends with ResultCome, because the result screen is waiting for it.
 */
#include "modes/campaign/SetSingleMapData.h"

#include "battle_session/hud/BattleChooseUI.h"
#include "battle_session/hud/ResultUI.h"
#include "battle_session/requests/GetOpponentOrNpcRoleVarEvent.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/modes/StageConf.h"
#include "core/json/JsonDataReflector.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/campaign/SinglePlayData.h"
#include "net/session/SnsGlobal.h"

namespace SinglePlayEvents {

DESCRIBE(SetSingleMapData::RspServerData) { FIELDS(code, gold, oil, gem, items); }

DESCRIBE(SetSingleMapData, ZVSnsEvent) {}

void SetSingleMapData::SetData(const std::shared_ptr<Conf::ChallengeConf>& cCfg, int g, int f,
                               int star) {
  mCachedCfg = cCfg;
  mStar = star;
  addJsonData("api_name", api_name);
  addJsonData("gold", g);
  addJsonData("oil", f);
  addJsonData("challenge_id", cCfg->challenge_id);
  addJsonData("star", star);
  addJsonData("fought", int(BattleSceneManager::HasFought()));
}

// As the server has them, as far as there is room.
void SetSingleMapData::SetRes(const RspServerData& reply) {
  // A negative amount leaves the stock alone, and a larger one is cut to the maximum: 1200 gold
  // with room for 1000 becomes 1000. BattleLoot below reads the stock back, so it is given the
  // capped amounts.
  PlayerData& player = ::player();
  if (reply.gold >= 0) player.InitGold(std::min(reply.gold, player.GetGoldMax()));
  if (reply.oil >= 0) player.InitFood(std::min(reply.oil, player.GetFoodMax()));
  if (!Conf::GameSettingsConfManager::Instance()->HasCheckGoldFood()) return;
  SnsGlobal::instance()->BattleLoot(player.GetGold(), player.GetFood());
}

// A stage can open places for the equipment of the heroes that the player has.
static void takeHeroSlots(const JsonValue& told) {
  if (!told.list()) return;
  // The told heroes are read into a table of their own, and just extra_slot is copied over. The
  // rest of the player's own heroes stays as it was, and heroes that the player lacks are skipped.
  Dictionary<QELObjectID, std::shared_ptr<HeroData>> heroes;
  GetOpponentOrNpcRoleVarEvent::SetHeroData(heroes, *told.list(), false);
  for (const auto& [kind, hero] : heroes) {
    const auto own = ::player().heroDict.get(kind);
    if (own) own->extra_slot = hero->extra_slot;
  }
}

void SetSingleMapData::OnReceived() {
  ZVSnsEvent::OnReceived();
  if (!RecvData()) return QuvGameManager::instance()->resultUI->ResultCome(false);
  const auto reply =
      VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<RspServerData>(RecvData());
  const auto loot = reply->items.empty() ? nullptr : reply->items.front();
  if (reply->code == 0) {
    SetRes(*reply);
    for (const auto& item : reply->items) ItemDataManager::Instance()->setRecvItem(item);
    const auto& stages = PlayerManager::instance()->singleData;
    const Ref<BattleChooseUI> menu = QuvGameManager::instance()->battleChooseUI;
    // Gives the difference to the best result so far: going from 1 star to 3 adds 2, and a repeat
    // with fewer adds 0, so the menu's total is not counted twice.
    const int gained = stages->UpdateSingleStart(mCachedCfg->challenge_id, mStar);
    if (gained > 0) menu->UpdateSinglePlayStar(gained);
    stages->TakeEnergy(*RecvData());
    menu->UpdateEnergyString(stages->mCurrentEnergy);
    takeHeroSlots(RecvData()->get("heros"));
    PlayerManager::instance()->SetVipShops(jsEmptyToInt(RecvData()->get("vipShop")));
  } else if (reply->code == -1) {
    SetRes(*reply);
    showTip(Conf::LangMappingKeys::IET_EMPIRECHALL_NOCOUNT());
  } else if (reply->code != -3) {
    // Code -3 skips this message, but the result screen still hears of the failure below.
    SnsGlobal::instance()->MessageNeedReset(reply->code, reply->code);
  }
  QuvGameManager::instance()->resultUI->ResultCome(reply->code == 0, loot);
}

}  // namespace SinglePlayEvents
