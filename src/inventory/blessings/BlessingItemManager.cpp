/*
 * Keeps the blessings of the player and of an opponent, in one list per place, and answers which
 * target has which. Replies replace whole lists through UpdateItem, which passes each record to
 * SaveItem to be put in order of position; single changes remove a record by guid and save the new
 * one. Lookups by target go through GetItemDatas, which finds nothing while blessings are closed.
 * GetPlayerBagInConfig parks its callback in loadOver, and the reply or a refusal takes it out and
 * runs it.
 */
#include "inventory/blessings/BlessingItemManager.h"

#include "api/items/GetBlessBagEvent.h"
#include "api/items/SendGetEquipsEvent.h"
#include "config/buildings/BuildingConf.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/modes/BleesingConfigManager.h"
#include "config/modes/BlessingData.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "inventory/blessings/BlessingItemData.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "scripting/QelCsProxy.h"

using Conf::GameplayConfManager;

DESCRIBE_ENUM(BlessingItemManager_ItemPlace) {
  MEMBERS(OnUI, InBag, InHero, InArmy, InBuilding, Other);
}

DESCRIBE(BlessingSwith) { FIELDS(blessing_isopen); }

DESCRIBE(BlessToBag) { FIELDS(bless_auto_to_bag_quality); }

DESCRIBE(BlessingItemManager::BlessingSettingConf) { FIELDS(blessing_required_town_lv); }

DESCRIBE(BlessingItemManager::BuildingIgnoreConf) { FIELDS(blessing_build_types); }

// Splits the text on the first call and keeps the result, so a later change to
// blessing_build_types would not show. The reference lasts as long as this object.
const std::vector<QELObjectID>& BlessingItemManager_BuildingIgnoreConf::BuildingIds() {
  if (!mBuildingIds) {
    mBuildingIds = std::make_shared<std::vector<QELObjectID>>(
        Conf::BuildingConf::SplitIds(blessing_build_types));
  }
  return *mBuildingIds;
}

DESCRIBE(BlessingItemManager) {}

BlessingItemManager::BlessingItemManager() {
  ZVSnsProxy::Instance()->addListener({this, &BlessingItemManager::snsReceived});
}

// Empties both sides and drops a waiting callback without running it. The settings go too, so the
// next Settings() reads the tables again.
void BlessingItemManager::ForgetPlayer() {
  loadOver = nullptr;
  for (Places* const side : {&dicBlessingItems, &dicOpponentBlessingItems}) side->clear();
  isLoadBag = false;
  maxBag = 0;
  settings.reset();
}

// Read once and kept until ForgetPlayer. A table that is missing leaves its setting at the
// default.
const BlessingItemManager::FromTables& BlessingItemManager::Settings() {
  if (settings) return *settings;
  GameplayConfManager& tables = *GameplayConfManager::Instance();
  settings = FromTables{};
  const auto isOn = tables.GetConfig<BlessingSwith>();
  // Open takes three things together: the table exists, its value is 1, and InReview() says no.
  settings->isOpen =
      isOn && isOn->blessing_isopen == 1 && !QuvLua::QelCsProxy::Instance()->InReview();
  if (const auto toBag = tables.GetConfig<BlessToBag>()) {
    settings->qualitiesToBag = text::split(toBag->bless_auto_to_bag_quality, ',');
  }
  return *settings;
}

// Hands out the list itself, not a copy, so what callers change in it is stored.
BlessingItemManager::Items& BlessingItemManager::GetAppointItems(ItemPlace place, bool isPlayer) {
  return PlacesOf(isPlayer)[place];
}

// Replaces the whole list: what is not among the new items is gone, and null entries are dropped
// on the way.
void BlessingItemManager::UpdateItem(const Items& items, ItemPlace place, bool isPlayer) {
  const Items added = items;  // may be the list itself
  GetAppointItems(place, isPlayer).clear();
  SaveItem(added, place, isPlayer);
}

void BlessingItemManager::UpdateItem(const std::shared_ptr<BlessingItemData>& item, ItemPlace place,
                                     bool isPlayer) {
  // Swaps the record that has this guid. If none has it, nothing is added; that is what SaveItem
  // is for.
  for (std::shared_ptr<BlessingItemData>& held : GetAppointItems(place, isPlayer)) {
    if (held->item_guid == item->item_guid) held = item;
  }
}

void BlessingItemManager::SaveItem(const Items& items, ItemPlace place, bool isPlayer) {
  for (const std::shared_ptr<BlessingItemData>& item : items) SaveItem(item, place, isPlayer);
}

void BlessingItemManager::SaveItem(const std::shared_ptr<BlessingItemData>& item, ItemPlace place,
                                   bool isPlayer) {
  if (!item) return;
  Items& held = GetAppointItems(place, isPlayer);
  // Inserts before the first record whose position is not smaller, which needs a list already in
  // order. With positions 0, 2, 2 a new 2 lands at index 1. Guids are not compared, so a record
  // already held must be removed first or it is there twice.
  held.insert(std::ranges::lower_bound(held, item->position, {},
                                       [](const auto& one) { return one->position; }),
              item);
}

void BlessingItemManager::RemoveItem(const Items& items, ItemPlace place) {
  // Walks a copy, as the caller may pass the very list that is being erased from.
  for (const std::shared_ptr<BlessingItemData>& item : Items(items)) RemoveItem(item, place);
}

void BlessingItemManager::RemoveItem(const std::shared_ptr<BlessingItemData>& item,
                                     ItemPlace place) {
  // Removal works on the player's lists, never the opponent's.
  Items& held = GetAppointItems(place, true);
  // Compares guids, not pointers, so a different object for the same blessing works as well. An
  // unknown guid is ignored.
  const auto found =
      std::ranges::find(held, item->item_guid, [](const auto& one) { return one->item_guid; });
  if (found != held.end()) held.erase(found);
}

void BlessingItemManager::ForceDelectBlessing(const std::shared_ptr<BlessingItemData>& item) {
  // It may have been put on or taken off since this record was read.
  for (const ItemPlace place : {ItemPlace::OnUI, ItemPlace::InBag, ItemPlace::InHero,
                                ItemPlace::InArmy, ItemPlace::InBuilding}) {
    RemoveItem(item, place);
  }
}

BlessingItemManager::Items BlessingItemManager::GetItemDatas(const std::string& targetId,
                                                             ItemPlace place, bool isPlayer) {
  // The check for open blessings is made here; ItemsOf looks without it.
  return IsOpen() ? ItemsOf(targetId, place, isPlayer) : Items();
}

BlessingItemManager::Items BlessingItemManager::ItemsOf(const std::string& targetId,
                                                        ItemPlace place, bool isPlayer) {
  // The list is new but its records are shared, so changing one changes it in the store too.
  Items found;
  std::ranges::copy_if(GetAppointItems(place, isPlayer), std::back_inserter(found),
                       [&](const auto& item) { return item->target_id == targetId; });
  return found;
}

bool BlessingItemManager::CanToBag(int quality) {
  return std::ranges::any_of(Settings().qualitiesToBag, [&](const std::string& entry) {
    int listed = 0;
    // An entry that is no number is skipped. With "3,4" in the table, quality 4 fails on the first
    // entry and matches the second.
    return text::parse(entry, listed) && listed == quality;
  });
}

bool BlessingItemManager::HasBlessing(int objectId) {
  // Fetched on first need and kept. While the table is missing the answer is no, and the next call
  // asks again.
  if (!mBldIgnoreCnfs)
    mBldIgnoreCnfs = Conf::GameSettingsConfManager::Instance()->GetConfig<BuildingIgnoreConf>();
  return mBldIgnoreCnfs &&
         std::ranges::count(mBldIgnoreCnfs->BuildingIds(), QELObjectID(objectId)) > 0;
}

void BlessingItemManager::GetPlayerBagInConfig(const Action& onLoaded) {
  // With blessings closed there is nothing to load, so the callback runs at once and no request
  // goes out.
  if (!Settings().isOpen) return onLoaded();
  // Set before the request leaves, since both the reply and the refusal take the callback from
  // here.
  loadOver = onLoaded;
  const auto request = std::make_shared<SendGetEquipsEvent>();
  // A refusal runs the callback too, so whoever waits can carry on without the blessings.
  request->WhenRefused({this, [this] { std::exchange(loadOver, nullptr)(); }});
  askForListeners(request);
}

// This reply covers what is worn; the bag list is left alone.
void BlessingItemManager::UpdateItems(const SendGetEquipsEvent_EquipsData& told, bool isPlayer) {
  UpdateItem(told.equip, ItemPlace::InHero, isPlayer);
  UpdateItem(told.build, ItemPlace::InBuilding, isPlayer);
  UpdateItem(told.army, ItemPlace::InArmy, isPlayer);
}

// Does not look at the code, so it is meant for a reply already known to have succeeded.
void BlessingItemManager::UpdateItems(GetBlessBagEvent& agreed) {
  const auto reply = agreed.Data();
  UpdateItem(reply->player_bag, ItemPlace::InBag, true);
  UpdateItem(reply->equip, ItemPlace::InHero, true);
  UpdateItem(reply->army, ItemPlace::InArmy, true);
  UpdateItem(reply->build, ItemPlace::InBuilding, true);
}

void BlessingItemManager::OnBlessingItemReceived(const SendGetEquipsEvent_EquipsData& data) {
  if (data.code != 0) return;
  UpdateItems(data, true);
  // loadOver is emptied before the callback runs. If the callback starts another load, the new one
  // it sets is not wiped afterwards.
  std::exchange(loadOver, nullptr)();
}

bool BlessingItemManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  // Picks out the one kind of event handled here; others pass by, and the return value is the same
  // for all.
  if (const auto equips = std::dynamic_pointer_cast<SendGetEquipsEvent>(request)) {
    OnBlessingItemReceived(*equips->Data());
  }
  return true;
}

// The first of the player's blessings there that is of this kind.
static std::shared_ptr<BlessingItemData> firstOfKind(const BlessingItemManager::Items& items,
                                                     int kind) {
  // The lists are kept by position, so of two that match the one in the lower slot is found. Items
  // without a table row are passed over.
  for (const std::shared_ptr<BlessingItemData>& item : items) {
    const auto row = Conf::BleesingConfigManager::Instance()->GetHoroscopeData(item->item_code);
    if (row && row->type == kind) return item;
  }
  return nullptr;
}

std::string BlessingItemManager::GetItemInfo(const std::string& targetId, ItemPlace place,
                                             int kind) {
  const auto item = firstOfKind(GetItemDatas(targetId, place, true), kind);
  // Values exist for levels 1 to 15; level 0 or 16 gives the same answer as no blessing at all.
  if (!item || item->level < 1 || item->level > 15) return "";
  const auto row = Conf::BleesingConfigManager::Instance()->GetHoroscopeData(item->item_code);
  // The row needs no check, because firstOfKind returns an item only if its row was found.
  return std::to_string(row->GetLevelVal(item->level));
}

// Same search as GetItemInfo, but the level plays no part: the figure comes from the row alone.
std::string BlessingItemManager::GetItemPre(const std::string& targetId, ItemPlace place,
                                            int kind) {
  const auto item = firstOfKind(GetItemDatas(targetId, place, true), kind);
  if (!item) return "";
  const auto row = Conf::BleesingConfigManager::Instance()->GetHoroscopeData(item->item_code);
  return std::to_string(row->per);
}
