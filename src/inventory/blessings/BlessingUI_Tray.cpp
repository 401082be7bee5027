// What the gods have given lies on a tray. From there it is sold, or flies into the bag.
#include "api/items/SendBlessOnceEvent.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "inventory/blessing_equipment/HoroscopeItem.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingUI.h"
#include "inventory/blessings/PopClickHoroscope.h"
#include "ui/events/HoroscopeItemEvent.h"

using ItemPlace = BlessingItemManager::ItemPlace;

// Shared by showTray() and addToTray(), so that stopping this name ends the runs started by
// either.
static constexpr const char* creating = "createViews";

// Rebuilds the tray from the store. A run still under way is stopped before the list is cleared,
// or it would add its remaining views to the new ones.
void BlessingUI::showTray() {
  stopRoutines(creating);
  clearSybom(listHoroscopes);
  const Items& tray = BlessingItemManager::Instance()->GetAppointItems(ItemPlace::OnUI, true);
  run(createViews(tray).named(creating));
}

// Appends to what lies there: the items go into the store first, then get views, and a run already
// under way continues beside the new one.
void BlessingUI::addToTray(const Items& items) {
  BlessingItemManager::Instance()->SaveItem(items, ItemPlace::OnUI, true);
  run(createViews(items).named(creating));
}

// Lays the blessings out one by one, 0.05 seconds apart. It owns its copy of the list, because the
// store may change between two waits.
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
    // After each view, not once at the end, so that every new one has its place before the wait.
    layoutTray();
    co_await seconds(0.05f);
  }
  ScreenMask->active(false);
}

void BlessingUI::layoutTray() {
  if (auto* const grid = PrefabGird->get<Grid>()) grid->layout();
}

// The first click creates the pop-up and its listeners; later clicks reuse it and only move it and
// give it the new item. Events whose target is not a HoroscopeItem are ignored.
void BlessingUI::onClickHoroscopeHandler(const std::shared_ptr<NewBaseEvent>& evt) {
  auto* const item = dynamic_cast<HoroscopeItem*>(evt->target.get());
  if (!item) return;
  if (!popClickPanel) {
    popClickPanel = Node::instantiate(PopClickUI.get(), &node())->get<PopClickHoroscope>();
    popClickPanel->node().localScale(Vec3::one());
    popClickPanel->AddEventListener(HoroscopeItemEvent::SELL,
                                    {this, &BlessingUI::sendBlessSellOnce});
    popClickPanel->AddEventListener(HoroscopeItemEvent::PICK_UP,
                                    {this, &BlessingUI::sendBlessToBagOnce});
    popClickPanel->AddEventListener(HoroscopeItemEvent::CLICK_BG,
                                    {this, &BlessingUI::closePopClickPanel});
  }
  // At the item, but whole on the screen.
  const Vec3 place = node().toLocal(item->node().position());
  // Only x is limited: an item at 500 gets its pop-up at 340, one at -400 at -340, while y and z
  // stay as they are.
  popClickPanel->node().localPosition({num::clamp(place.x, -340.f, 340.f), place.y, place.z});
  popClickPanel->init(item);
}

// The member is emptied before the panel is destroyed, so a second call returns at once and the
// next click builds a new panel. The event is not used, which is why callers may pass null.
void BlessingUI::closePopClickPanel(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  const Ref<PopClickHoroscope> closed = std::exchange(popClickPanel, {});
  if (!closed) return;
  closed->RemoveEventListeners();
  closed->node().destroy();
}

void BlessingUI::ClickSaleAll() { sell(std::make_shared<SendSellLowsEvent>()); }

void BlessingUI::sendBlessSellOnce(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  const auto request = std::make_shared<SendSellOnceEvent>();
  // Read while the pop-up is still open; closing it empties popClickPanel.
  request->SetRequestData({popClickPanel->Item()->Data()->item_guid});
  sell(request, {ItemUnknown});
  closePopClickPanel(nullptr);
}

// Serves the sale of one blessing and of many alike, as the views to remove are taken from the
// reply and not from the request. With a, b and c on the tray and b in the reply, a and c stay.
template <class Request>
void BlessingUI::sell(const std::shared_ptr<Request>& request, const std::set<Refused>& heeded) {
  const auto sold = [this](const SendSellOnceEvent::BlessSellOnceData& reply) {
    setGold(reply.gold);
    BlessingItemManager::Instance()->RemoveItem(reply.items, ItemPlace::OnUI);
    std::vector<Ref<HoroscopeItem>> gone;
    std::erase_if(listHoroscopes, [&](const Ref<HoroscopeItem>& view) {
      const bool isGone = std::ranges::find(reply.items, view->Data()->item_guid,
                                            &BlessingItemData::item_guid) != reply.items.end();
      if (isGone) gone.push_back(view);
      return isGone;
    });
    // Out of the grid's node first, or layoutTray() would still keep places for them.
    for (const Ref<HoroscopeItem>& view : gone) view->node().parent(&node());
    clearSybom(gone);
    layoutTray();
  };
  ask(request, sold, heeded);
}

void BlessingUI::ClickPickUpAll() {
  if (checkPlaceIsEnough(ItemPlace::InBag)) pickUp(std::make_shared<SendToBagHighsEvent>());
}

void BlessingUI::sendBlessToBagOnce(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  // A copy, since the panel is gone after the next line. Here it closes before the check for room,
  // so it also goes away when the bag is full.
  const std::string guid = popClickPanel->Item()->Data()->item_guid;
  closePopClickPanel(nullptr);
  if (!checkPlaceIsEnough(ItemPlace::InBag)) return;
  const auto request = std::make_shared<SendToBagOnceEvent>();
  request->SetRequestData({guid});
  pickUp(request, {BagFull, ItemUnknown, QualityTooLow});
}

// Blocks the screen before asking. Each way through a reply must lead to an end of that: unblock()
// if nothing came or nothing flies, askForData() if the count is off, otherwise move().
template <class Request>
void BlessingUI::pickUp(const std::shared_ptr<Request>& request, const std::set<Refused>& heeded) {
  ScreenMask->active(true);  // until all are in the bag
  const auto kept = [this](const SendToBagOnceEvent::ToBagOnceData& reply) {
    if (reply.items.empty()) return unblock();  // no good ones are there
    BlessingItemManager& store = *BlessingItemManager::Instance();
    store.RemoveItem(reply.items, ItemPlace::OnUI);
    freeBagSize -= static_cast<int>(reply.items.size());
    // 1 free place and 3 items give -2: the items have left the tray in the store, and the reload
    // brings the rest up to date.
    if (freeBagSize < 0) {  // the window knew an older bag
      store.IsLoadBag(false);
      return askForData();
    }
    for (const auto& item : reply.items) {
      onPickUpHandler(*item);
      store.SaveItem(item, ItemPlace::InBag, true);
    }
    if (!isMoving) unblock();
    layoutTray();
  };
  ask(request, kept, heeded);
}

// Hands a view over from the tray's list to the flying ones. Without a view for this item nothing
// changes, isMoving included, and pickUp() relies on that.
void BlessingUI::onPickUpHandler(const BlessingItemData& item) {
  const auto view = std::ranges::find_if(listHoroscopes, [&](const Ref<HoroscopeItem>& one) {
    return one->Data()->item_guid == item.item_guid;
  });
  if (view == listHoroscopes.end()) return;
  // Copied before the erase, which invalidates the iterator.
  const Ref<HoroscopeItem> flying = *view;
  listHoroscopes.erase(view);
  listMoveHoroscopes.push_back(flying);
  // The new parent comes first, as the goal below is given in the window's own coordinates.
  flying->node().parent(&node());
  flying->SetMove(node().toLocal(BtnMingGe->position()));
  flying->SetNameVisible(false);
  isMoving = true;
  NoClickPanel->active(true);
}

// One step of the flight. Views that have arrived are cleared first and the others moved after
// that, so a view landing in this step is cleared in the next. With nothing in flight it unblocks
// the window at once.
void BlessingUI::move() {
  std::vector<Ref<HoroscopeItem>> landed;
  std::erase_if(listMoveHoroscopes, [&](const Ref<HoroscopeItem>& view) {
    if (view->IsMoveOver()) landed.push_back(view);
    return view->IsMoveOver();
  });
  clearSybom(landed);
  for (const Ref<HoroscopeItem>& view : listMoveHoroscopes) view->Move();
  if (listMoveHoroscopes.empty()) {
    isMoving = false;
    unblock();
  }
}
