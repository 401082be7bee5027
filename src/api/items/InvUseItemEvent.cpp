/*
 * Builds the requests that use a bag item or open a gift, and carries the answers into the
 * player's state. The setters fill in the request before it is sent. For a used item, decode()
 * reads the reply into a record and passes new energy on to the campaign data and the battle menu.
 * For a gift, nothing reaches the bag until ReinitGifts() is called on the reply.
 */
#include "api/items/InvUseItemEvent.h"

#include "battle_session/hud/BattleChooseUI.h"
#include "config/items/EquipmentConfig.h"
#include "core/json/ServerNameAttribute.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/ItemDataManager.h"
#include "modes/campaign/SinglePlayData.h"
#include "net/requests/Reply.h"

DESCRIBE_ENUM(InvUseItemEvent_ToWhat) {
  MEMBERS(None, Hero, Building, Gift, Lottery, Energy, ResExchange);
}

DESCRIBE(InvUseItemEvent, ZVSnsEvent) {
  FIELDS(UseType);
  CONSTANTS(api_name);
}

void InvUseItemEvent::setTargetAndGuid(ToWhat type, int targetId, const std::string& item_guid) {
  UseType = type;
  // The enumerator's number goes out, and the numbers skip 4: Lottery is sent as 5.
  addJsonData("type", static_cast<int>(type));
  addJsonData("target_id", targetId);
  addJsonData("item_guid", item_guid);
}

void InvUseItemEvent::setGuid(ToWhat type, const std::string& item_guid) {
  UseType = type;
  addJsonData("type", static_cast<int>(type));
  addJsonData("item_guid", item_guid);
}

void InvUseItemEvent::decode() {
  ZVSnsEvent::decode();
  mResult = recordOf<ResultData>(RecvData());
  // The record is already stored here, so Data() still gives the caller the error code.
  if (mResult->code != 0 || !mResult->item) return;
  const auto row = ItemDataManager::Instance()->getItemConfigByCode(mResult->item->item_code);
  const JsonValue effect = partOf(RecvData(), "effect");
  // A hero's result comes under "effect" too, so the item's config row decides whether it is read
  // as energy. A null row fails the cast as well.
  if (!std::dynamic_pointer_cast<EnergyConfig>(row) || !effect.map()) return;
  // This is the new total, not a gain: with 20 at hand and a reply of 50, the player has 50.
  const int energy = jsToInt(effect.map()->get("energy_num"));
  if (const auto& progress = PlayerManager::instance()->singleData) {
    progress->mCurrentEnergy = energy;
  }
  const QuvGameManager* const game = QuvGameManager::instance();
  if (game && game->battleChooseUI) game->battleChooseUI->UpdateEnergyString(energy);
}

DESCRIBE(InvUseItemEvent::HeroEffect) { FIELDS(hero_id, level, need_exp, left_exp); }

DESCRIBE(InvUseItemEvent::ResultData) {
  FIELDS(code, item, hero);
  MARK(hero, ServerNameAttribute{"effect"});
}

DESCRIBE(InvUseGiftEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvUseGiftEvent::setGuid(const std::string& item_guid) {
  addJsonData("type", static_cast<int>(ToWhat::Gift));
  addJsonData("target_id", 1);
  addJsonData("item_guid", item_guid);
}

int InvUseGiftEvent::Code() { return jsToInt(partOf(RecvData(), "code")); }

const std::vector<std::shared_ptr<Inv::Item>>& InvUseGiftEvent::GainItems() {
  // The optional tells a reply not yet read from one without gains. The first call fixes the list,
  // so it must come after the reply.
  if (!mGainItems) {
    mGainItems = ItemDataManager::deserializeItems(partOf(RecvData(), "gain_items"));
  }
  return *mGainItems;
}

void InvUseGiftEvent::ReinitGifts() {
  ItemDataManager& bag = *ItemDataManager::Instance();
  if (const JsonValue gift = partOf(RecvData(), "item"); gift.map()) {
    bag.removeItemWithCheck(ItemDataManager::deserializeCustomItem(gift));
  }
  for (const std::shared_ptr<Inv::Item>& item : GainItems()) {
    // Skins are kept by their own manager and don't go into the bag.
    if (const auto skin = std::dynamic_pointer_cast<Inv::SkinData>(item)) {
      QuvData::SkinDataManager::Instance()->SyncServerSkinList({skin});
    } else {
      bag.setRecvItem(item);
    }
  }
}

DESCRIBE_ENUM(InvUseGiftEvent::ToWhat) { MEMBERS(None, Hero, Building, Gift); }
