/*
 * Turns the backend's replies about VIP rewards, hero healing, daily iron and gems into game
 * state. The VIP reply becomes a record that Data keeps and Heroes builds from, so Data has to be
 * called before Heroes. The other events apply their replies to the player, the bag and the
 * shrine, or hand a number to a callback.
 */
#include "api/player/GetVipDataEvent.h"

#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "config/core/GameplayConfManager.h"
#include "core/json/ServerNameAttribute.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/ServerResData.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/HeroRecoverRangeAssets.h"
#include "heroes/screens/HeroUI.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/Reply.h"
#include "shop/vip/VipAssets.h"
#include "shop/vip/VipData.h"

namespace {

// Without a VIP record the number is dropped, as there is nowhere to keep it.
void setPrivilege(VipAssets_PrivilegeType type, int number) {
  if (const auto& vip = ::player().vip) vip->SetNumber(type, number);
}

}  // namespace

DESCRIBE(GetVipDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<GetVipDataEvent::SvData>& GetVipDataEvent::Data() {
  return recordOnce(mData, RecvData());
}

// Null means that there is no reward at all; a reward without heroes gives an empty list.
std::shared_ptr<std::vector<std::shared_ptr<HeroData>>> GetVipDataEvent::Heroes() {
  if (!mData || !mData->reward) return nullptr;
  auto granted = std::make_shared<std::vector<std::shared_ptr<HeroData>>>();
  for (const VipHero& record : mData->reward->heroes) {
    const auto hero = std::make_shared<HeroData>();
    hero->objectID = record.hero_id;
    hero->level = record.level;
    hero->ReInitProperties();
    // The id and level are set before the properties are rebuilt, and the health is read after
    // that. The exp and hp of the reply's record are not used.
    hero->hp = hero->BasicHp();
    granted->push_back(hero);
  }
  return granted;
}

DESCRIBE(GetVipDataEvent::VipHero) { FIELDS(level, exp, hp, hero_id); }

// The reply has this list under "vip_hero", not under the field's own name.
DESCRIBE(GetVipDataEvent::VipReward) {
  FIELDS(heroes);
  MARK(heroes, ServerNameAttribute{"vip_hero"});
}

DESCRIBE(GetVipDataEvent::SvData) { FIELDS(code, vip, reward); }

DESCRIBE(VipHeroRecoveryEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Without a matching potion the request names the hero alone.
void VipHeroRecoveryEvent::setData(int heroId) {
  addJsonData("hero_id", heroId);
  const auto rules = Conf::GameplayConfManager::Instance()->GetConfig<HeroRecoverConf>();
  const auto potion =
      ItemDataManager::Instance()->GetFirstItemByCode(rules ? rules->hero_recovery_code : "");
  if (potion) addJsonData("item_guid", potion->item_guid);
}

// The record starts with code -7, so the 0 that lets the changes through has to come from the
// reply.
void VipHeroRecoveryEvent::getData() {
  const auto reply = recordOf<VipHeroRecoveryData>(RecvData());
  if (reply->code != 0) return;
  if (const Ref<Shrine> shrine = ownCity()->shrine()) {
    shrine->CompleteRecoverHero(reply->hero_id);
  }
  if (reply->item) ItemDataManager::Instance()->setRecvItem(reply->item);
  if (reply->privilege) setPrivilege(VipAssets_PrivilegeType::Alchemy, reply->privilege->number);
  const QuvGameManager* const game = QuvGameManager::instance();
  if (game && game->heroUI) game->heroUI->RefreshVipAlchemyNum();
}

DESCRIBE(VipHeroRecoveryEvent::VipHeroRecoveryData) { FIELDS(code, hero_id, privilege, item); }

DESCRIBE(GetDailyIronEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The iron is passed on and not stored here. When the reply is refused or has no "res", the
// callback gets the amount that the player already has.
void GetDailyIronEvent::getData() {
  const JsonValue privilege = partOf(RecvData(), "privilege");
  if (privilege.map()) {
    setPrivilege(VipAssets_PrivilegeType(jsToInt(privilege.map()->get("type"))),
                 jsToInt(privilege.map()->get("number")));
  }
  const JsonValue left = partOf(RecvData(), "res");
  const bool got = CodeErr() == 0 && left.map();
  mCallback(got ? jsToInt(left.map()->get("iron")) : player().GetIron());
}

DESCRIBE(GetGemEvent, ZVSnsEvent) {
  FIELDS(Gem);
  CONSTANTS(api_name);
}

void GetGemEvent::setData() { addJsonData("var_name", "gem"); }

// A negative count leaves both Gem and the player's gems as they were, while 0 is a real count and
// is stored.
void GetGemEvent::getData() {
  const int gem = recordOf<ServerResData>(RecvData())->gem;
  if (gem < 0) return;
  Gem = gem;
  player().InitGem(Gem);
}
