// What replies change in the blessing window.
#include "api/items/GetBlessBagEvent.h"
#include "api/items/SendBlessOnceEvent.h"
#include "config/modes/BleesingConfigManager.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/ServerResData.h"
#include "inventory/blessing_equipment/HoroscopeItem.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingUI.h"
#include "inventory/blessings/GodOfBlessing.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "ui/events/HoroscopeItemEvent.h"
#include "ui/windows/NewUIManager.h"

using Conf::LangMappingKeys;
using ItemPlace = BlessingItemManager::ItemPlace;
using Items = BlessingItemManager::Items;

// One name for each run of createViews(), so that a reload can stop a run that is still adding
// views.
static constexpr const char* creating = "createViews";

// Codes of the backend.
enum Refused : int {
  GodClosed = -30001,
  BagFull = -30002,
  TrayFull = -30003,
  ItemUnknown = -30004,
  NoGold = -30005,
  QualityTooLow = -30007,
  NoTimesLeft = -30010
};

// Handles one answer of the backend: applyFirst() finds the type of the request, and code 0 leads
// to the apply() overload for its reply, other codes to refuse(). It keeps a reference to the
// window, so it must not outlive it; snsReceived() makes a fresh one for each answer.
struct BlessingUI::Replies {
  BlessingUI& window;
  BlessingItemManager& store = *BlessingItemManager::Instance();
  PlayerData& player = *PlayerManager::instance()->Player;

  // Four codes have a text here; the rest are handed on by their number alone, so a new code needs
  // a row before the player gets words for it.
  static void tell(int code) {
    static const std::map<int, const char*> reasons = {{BagFull, "ITEM_BLESS_BAG_ENOUGH"},
                                                       {TrayFull, "ITEM_BLESS_UI_ENOUGH"},
                                                       {NoGold, "ITEM_BLESS_NO_RES"},
                                                       {NoTimesLeft, "ITEM_BLESS_NO_VIP_TIMES"}};
    const auto reason = reasons.find(code);
    tellRefusal(reason == reasons.end() ? "" : LangMappingKeys::GetString(reason->second), code);
  }

  // The window is unblocked first, whatever the code, so a refusal cannot leave it locked.
  void refuse(const std::type_info& operation, int code) {
    window.unblock();
    tell(code);
    // Asked for when the window closes: the player gets out all the same.
    if (operation == typeid(GetBlessBagEvent)) return NewUIManager::Instance()->ClearUI();
    // Codes by which each request says that the window shows what is no longer so.
    static const std::unordered_map<std::type_index, std::set<int>> outdated = {
        {typeid(SendBlessOnceEvent), {GodClosed, BagFull, TrayFull, NoTimesLeft}},
        {typeid(SendBlessVipEvent), {BagFull, TrayFull}},
        {typeid(SendToBagOnceEvent), {BagFull, ItemUnknown, QualityTooLow}},
        {typeid(SendSellOnceEvent), {ItemUnknown}},
    };
    // The same code can count differently by request: GodClosed after SendBlessOnceEvent reloads
    // the window, after SendBlessVipEvent it is just told. NoGold stands in no set, so it never
    // reloads.
    const auto own = outdated.find(operation);
    if (own != outdated.end() && own->second.contains(code)) window.askForData();
  }

  // The player's data is written first and then read back, so the window's number and its label
  // both follow what the player holds. setGems() keeps the same order.
  void setGold(int gold) {
    player.SyncServerData({.gold = gold});
    window.gold = player.GetGold();
    window.PlayerGold->text(std::to_string(player.GetGold()));
  }

  void setGems(int gems) {
    player.InitGem(gems);
    window.gem = player.GetGem();
    window.PlayerGem->text(std::to_string(player.GetGem()));
  }

  void layout() {
    if (auto* const grid = window.PrefabGird->get<Grid>()) grid->layout();
  }

  // Rebuilds the window from a full reply. The store is updated before createViews() is started,
  // as the views are made from what the store then returns.
  void apply(const GetBlessingDataEvent::BlessingData& reply) {
    window.maxSize = reply.lottery_bag_size;
    window.freeBagSize = reply.bag_free_place;
    store.UpdateItem(reply.lottery_bag, ItemPlace::OnUI, true);
    window.setGodStatus(reply.open_blessing);
    // Stop before clearing: an older run would otherwise go on pushing its views into the emptied
    // list, next to those of the new run.
    window.stopRoutines(creating);
    window.clearSybom(window.listHoroscopes);
    window.run(window.createViews(store.GetAppointItems(ItemPlace::OnUI, true)).named(creating));
    setGold(reply.gold);
    setGems(reply.gem);
    window.vipTimes = reply.vip_times;
    window.NoClickPanel->active(false);
    // The pop-up points at a view that has just been cleared, so it goes too.
    window.closePopClickPanel(nullptr);
    window.showTimes();
  }

  // Adds to the tray and leaves the views already there. Each blessing received takes one from
  // vipTimes: with 20 left and 6 items in the reply, 14 are shown.
  void apply(const SendBlessOnceEvent::BlessData& reply) {
    setGold(reply.gold);
    store.SaveItem(reply.items, ItemPlace::OnUI, true);
    window.run(window.createViews(reply.items).named(creating));
    window.setGodStatus(reply.open_blessing);
    window.vipTimes -= static_cast<int>(reply.items.size());
    window.showTimes();
  }

  void apply(const SendBlessSummonEvent::BlessSummonData& reply) {
    setGems(reply.gem);
    window.setGodStatus(reply.open_blessing);
  }

  // An empty reply is told to the player but does not end the method: the gold is still taken
  // over, and no view matches.
  void apply(const SendSellOnceEvent::BlessSellOnceData& reply) {
    if (reply.items.empty()) tell(ItemUnknown);  // no poor ones are there
    setGold(reply.gold);
    store.RemoveItem(reply.items, ItemPlace::OnUI);
    std::vector<Ref<HoroscopeItem>> sold;
    // The predicate also collects what it removes, since the views are still needed after they
    // have left the list.
    std::erase_if(window.listHoroscopes, [&](const Ref<HoroscopeItem>& view) {
      const bool gone = std::ranges::find(reply.items, view->Data()->item_guid,
                                          &BlessingItemData::item_guid) != reply.items.end();
      if (gone) sold.push_back(view);
      return gone;
    });
    // Moved out from under the grid's node, so that layout() closes the gaps with the remaining
    // views only.
    for (const Ref<HoroscopeItem>& view : sold) view->node().parent(&window.node());
    window.clearSybom(sold);
    layout();
  }

  void apply(const SendToBagOnceEvent::ToBagOnceData& reply) {
    if (reply.items.empty()) {  // no good ones are there
      tell(ItemUnknown);
      return window.unblock();
    }
    store.RemoveItem(reply.items, ItemPlace::OnUI);
    window.freeBagSize -= static_cast<int>(reply.items.size());
    // With 2 places known and 3 items in the reply this gives -1. The count cannot be right then,
    // so everything is asked for again and nothing flies.
    if (window.freeBagSize < 0) {  // the window knew an older bag
      store.IsLoadBag(false);
      return window.askForData();
    }
    for (const auto& item : reply.items) {
      window.onPickUpHandler(*item);
      store.SaveItem(item, ItemPlace::InBag, true);
    }
    // If a view was found and flies, move() unblocks the window after the last landing. If none
    // was found, nothing will land, so it is done here.
    if (!window.isMoving) window.unblock();
    layout();
  }

  // Fills all four places of the store before the interface is closed; a refused request closes it
  // as well, but without new data.
  void apply(const GetBlessBagEvent::BlessBagData& reply) {
    store.UpdateItem(reply.player_bag, ItemPlace::InBag, true);
    store.UpdateItem(reply.equip, ItemPlace::InHero, true);
    store.UpdateItem(reply.army, ItemPlace::InArmy, true);
    store.UpdateItem(reply.build, ItemPlace::InBuilding, true);
    NewUIManager::Instance()->ClearUI();
  }

  // Tries the requests in the order given and stops at the first cast that fits. A type derived
  // from another one in the list must therefore stand before it to be told apart. An event that
  // fits none is ignored.
  template <class... Requests>
  void applyFirst(ZVSnsEvent& evt) {
    const auto applyAs = [&]<class Request>(std::type_identity<Request>) {
      auto* const request = dynamic_cast<Request*>(&evt);
      if (!request) return false;
      const auto reply = request->Data();
      // The type named in the list is passed on, not the dynamic type of the event, so the keys in
      // refuse() must be types from that list.
      reply->code == 0 ? apply(*reply) : refuse(typeid(Request), reply->code);
      return true;
    };
    (void)(applyAs(std::type_identity<Requests>()) || ...);
  }
};

void BlessingUI::snsReceived(ZVSnsEvent& answered) {
  Replies{*this}
      .applyFirst<GetBlessingDataEvent, SendBlessOnceEvent, SendBlessVipEvent, SendBlessSummonEvent,
                  SendSellOnceEvent, SendSellLowsEvent, SendToBagOnceEvent, SendToBagHighsEvent,
                  GetBlessBagEvent>(answered);
}

// Takes the items by value: the routine lives on after the caller has returned, and a reference
// could dangle after the first wait. Ten items take about half a second.
Routine BlessingUI::createViews(Items items) {
  for (const auto& item : items) {
    auto* const view = Node::instantiate(HoroscopePrefab.get(), PrefabGird)->get<HoroscopeItem>();
    view->AddEventListener(HoroscopeItemEvent::CLICK, {this, &BlessingUI::onClickHoroscopeHandler});
    view->node().localScale(Vec3::one());
    view->node().localPosition({});
    view->init(item);
    view->SetBlessMask(false);
    view->SetNameVisible(true);
    listHoroscopes.push_back(view);
    if (auto* const grid = PrefabGird->get<Grid>()) grid->layout();
    co_await seconds(0.05f);
  }
  // Reached for an empty list too, so the mask is lifted even if there is nothing to show. A run
  // stopped midway does not get here.
  ScreenMask->active(false);
}

// Entries and gods are matched by position, and the shorter list sets the limit; gods beyond it
// keep their status. From "1", "0", "2" the first and third god open, and the number itself picks
// the glow.
void BlessingUI::setGodStatus(const std::vector<std::string>& list) {
  for (std::size_t i = 0; i < std::min(list.size(), listGods.size()); ++i) {
    int status = 0;
    text::parse(list[i], status);
    listGods[i]->setStatus(status != 0);
    listGods[i]->SetGodEffect(status);
  }
}

// Caps the number shown at the time value of the row for level 13. If that is 50, then 50 left
// reads "50" and 51 left reads "50+". Without a row the plain number is shown.
void BlessingUI::showTimes() {
  constexpr int highestVip = 13;
  const auto row = Conf::BleesingConfigManager::Instance()->GetVipData(highestVip);
  const bool beyond = row && vipTimes > row->time;
  TxtVipTime->text(text::format(
      baseVipTimes, {beyond ? std::to_string(row->time) + "+" : std::to_string(vipTimes)}));
}
