// The bag of the equip window.
#include "api/items/GetBlessBagEvent.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "inventory/blessing_equipment/HoroscopeItem.h"
#include "inventory/blessing_equipment/HoroscopeSpace.h"
#include "inventory/blessing_equipment/HoroscopeUIRoot.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "ui/events/HoroscopeItemEvent.h"

using ItemPlace = BlessingItemManager::ItemPlace;

// A refusal leaves the store and the window as they were. Otherwise the size and items are stored
// before showBag, which builds the spaces from the one and the views from the other. The current
// selection number is kept.
void HoroscopeUIRoot::askForBag() {
  send(std::make_shared<GetBlessBagEvent>(), [this](GetBlessBagEvent& answered) {
    const auto reply = answered.Data();
    if (reply->code != 0) return;
    BlessingItemManager& store = *BlessingItemManager::Instance();
    store.UpdateItems(answered);
    store.MaxBag(reply->bag_size);
    store.IsLoadBag(true);
    maxSize = reply->bag_size;
    select(currSelectNumber);
    showBag();
  });
}

void HoroscopeUIRoot::showBag() {
  // An earlier createViews must not go on, or it would add views to the lists that are cleared
  // here.
  stopRoutines();
  clearSybom(listItems);
  clearSybom(listSpaces);
  // One space for each position: a size of 20 gives the positions 0 to 19. They must all exist
  // before createViews, which finds them by position.
  for (int i = 0; i < maxSize; ++i) {
    auto* const space = Node::instantiate(SpacePrefab.get(), SpaceGird)->get<HoroscopeSpace>();
    space->node().localScale(Vec3::one());
    space->init(i, true);
    listSpaces.push_back(space);
  }
  if (auto* const grid = SpaceGird->get<Grid>()) grid->layout();
  run(createViews(BlessingItemManager::Instance()->GetAppointItems(ItemPlace::InBag, true)));
}

// Adds a view every 0.05 s, so 20 items take about a second, with ScreenMask active until the end.
// The items are taken by value, because the routine goes on after showBag has returned. An item
// whose position has no space gets no view.
Routine HoroscopeUIRoot::createViews(std::vector<ItemPtr> items) {
  ScreenMask->active(true);
  for (const ItemPtr& item : items) {
    if (item->position < 0 || item->position >= static_cast<int>(listSpaces.size())) continue;
    listItems.push_back(createView(item, *listSpaces[item->position]));
    co_await seconds(0.05f);
  }
  ScreenMask->active(false);
}

// The view gets its data before its name is shown, as the labels are filled from it. It is put
// into the space but not into listItems; that is left to the caller.
HoroscopeItem* HoroscopeUIRoot::createView(const ItemPtr& item, BlessEquipmentSpace& space) {
  auto* const view = Node::instantiate(HoroscopePrefab.get(), &space.node())->get<HoroscopeItem>();
  view->node().localScale(Vec3::one());
  view->node().localPosition({0, 0, -10});
  view->init(item);
  view->SetNameVisible(false);
  view->SetBlessMask(false);
  view->AddEventListener(HoroscopeItemEvent::PRESS, {this, &HoroscopeUIRoot::onPress});
  view->AddEventListener(HoroscopeItemEvent::RELEASE, {this, &HoroscopeUIRoot::onRelease});
  space.AddHoroscopeItem(view);
  return view;
}

// Also ends a drag, through SetMouseMoveOver. The former place is not cleared, so a view that
// already lies somewhere has to go through takeOut first.
void HoroscopeUIRoot::putInto(BlessEquipmentSpace& space, HoroscopeItem* view,
                              const ItemPtr& item) {
  view->Data(item);
  view->SetNameVisible(false);
  view->SetMouseMoveOver(&space.node());
  space.AddHoroscopeItem(view);
}

void HoroscopeUIRoot::putIntoBag(HoroscopeItem* view, const ItemPtr& item) {
  if (item->position < 0 || item->position >= static_cast<int>(listSpaces.size())) {
    // A position outside the bag has no space to show the view in, so it is removed altogether.
    return removeView(view);
  }
  putInto(*listSpaces[item->position], view, item);
  // Nothing checks for duplicates, so the view must not be in the list already.
  listItems.push_back(view);
}

// The view itself lives on with its listeners and can be put elsewhere. Slots and bag spaces are
// both searched, so the caller need not know where it lay.
void HoroscopeUIRoot::takeOut(HoroscopeItem* view) {
  std::erase(listItems, view);
  for (BlessEquipmentSpace* const slot : slots()) {
    if (slot->GetEquipmentItem() == view) slot->RemoveHoroscopeItem();
  }
  for (const Ref<HoroscopeSpace>& space : listSpaces) {
    if (space->GetEquipmentItem() == view) space->RemoveHoroscopeItem();
  }
}

void HoroscopeUIRoot::removeView(HoroscopeItem* view) {
  if (!view) return;
  // Comes before the destruction, so that neither the list nor a place still refers to the view.
  takeOut(view);
  view->RemoveEventListeners();
  view->node().destroy();
}
