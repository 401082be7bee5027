/*
 * Breaks placed equipment down through the server and shows beforehand what it will yield.
 * EquipmentTab deals with the cells; this class says which items are accepted and, in
 * PlacedChanged, adds up their yields. A click on the button checks the countdown and the room for
 * iron, then sends the placed items, and snsReceived applies the answer to the bag, the resources
 * and the countdown. While the countdown runs nothing more can be broken down, unless the player
 * pays gems to end it.
 */
#include "heroes/crafting/UIDecompose.h"

#include "api/items/InvEnhanceItemEvent.h"
#include "config/items/EquipmentConf.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/crafting/Crafting.h"
#include "heroes/crafting/UIBrokenRef.h"
#include "heroes/data/RequiredConfig.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/ItemAssets.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/grids/UICell.h"

using Conf::LangMappingKeys;

DESCRIBE(UIDecompose, EquipmentTab) {
  PARTS(rootUIDecompositions, uiBrokendowns, btnDecomposed, btnClearCD, txtCD, ckDecomposition);
}

void UIDecompose::onStart() {
  btnDecomposed->click = {this, &UIDecompose::OnDecomposeClick};
  btnClearCD->click = {this, &UIDecompose::OnClearCDClick};
  HideYields();
  Start(ckDecomposition.get(), rootUIDecompositions.get());
}

void UIDecompose::onFrame() {
  // The base class does its own work each frame, which would stop without this call.
  EquipmentTab::onFrame();
  RefreshCountDown();
}

bool UIDecompose::Accepts(const ItemPtr& item) {
  const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(item->ItCf());
  // Things with a sacrifice value of 1 or more are kept out, as they are on the enhancement tab.
  return row && item->CanDecomposed() && row->sacrifice < 1;
}

void UIDecompose::RefreshCountDown() {
  const int left = ItemDataManager::Instance()->CountDown();
  // Switches the button and the text's parent only when the countdown starts or ends, not on each
  // frame.
  if (btnClearCD->node().active() != (left >= 1)) {
    btnClearCD->node().active(left >= 1);
    txtCD->node().parent()->active(left >= 1);
  }
  const auto now = static_cast<float>(Clock::realNow());
  // The text is renewed at most once a second.
  if (left < 1 || now - lastRealTime < 1) return;
  lastRealTime = now;
  txtCD->text(QELUtility::ConvertToString(left));
}

// Shows what the items in the cells will yield.
void UIDecompose::PlacedChanged() {
  // Removes the resource icons of the last showing, so that each widget can take an item or a
  // resource again.
  HideYields();
  std::vector<std::pair<std::string, int>> items;
  std::vector<std::pair<Resource, int>> resources;
  // Adds to the entry of the same kind or appends a new one, so each kind takes one widget and
  // they keep the order in which they were first met.
  const auto add = [](auto& list, const auto& kind, int number) {
    auto entry = std::ranges::find(list, kind, [](const auto& one) { return one.first; });
    if (entry == list.end()) entry = list.insert(list.end(), {kind, 0});
    entry->second += number;
  };
  for (const Ref<UIItemRef>& icon : mPlaced) {
    const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(icon->itRef->ItCf());
    if (!row || !icon->itRef->CanDecomposed()) continue;
    // Higher levels yield more: a part with number 2 gives 2 at level 0 and 8 at level 3.
    const int times = icon->itRef->level + 1;
    for (const auto& part : row->Item_decompositions()) {
      add(items, part.item_code, part.number * times);
    }
    for (const auto& part : row->Resouce_decompositions()) {
      add(resources, part.resouce_type, part.number * times);
    }
  }
  // Starts from zero, as the items now placed may yield no iron at all.
  addIronNumber = 0;
  std::size_t next = 0;
  for (const auto& [code, number] : items) {
    if (next == uiBrokendowns.size()) break;
    UIBrokenRef& yield = *uiBrokendowns[next++];
    yield.setVisible(true);
    yield.uiRef->itRef = ItemDataManager::Instance()->newDefaultItem(code, 0);
    // An earlier resource in this widget may have hidden the item's icon.
    yield.uiRef->node().active(true);
    yield.setNumber(number);
    yield.refresh();
  }
  for (const auto& [resource, number] : resources) {
    // Taken before the check for a free widget, and the loop goes on instead of breaking off,
    // because OnDecomposeClick needs the iron even if there is no widget left to show it.
    if (resource == RESOURCE_Iron) addIronNumber = number;
    if (next == uiBrokendowns.size()) continue;
    Resouce_BreakdownConfig yield;
    yield.resouce_type = resource;
    yield.number = number;
    // The local yield is only read during this call, so its address may be passed.
    uiBrokendowns[next++]->SetResConf(&yield);
  }
}

void UIDecompose::LogUnplaced(PlaceResult why) const {
  ZVTools::ZVGdb::L(why == PlaceResult::Exist       ? "It stay in the decomposition list."
                    : why == PlaceResult::Occupancy ? "Decomposition cell is occupancy!"
                                                    : "Decomposition cell is full!");
}

void UIDecompose::HideYields() {
  for (const Ref<UIBrokenRef>& yield : uiBrokendowns) {
    yield->destroyResouceRef();
    yield->setVisible(false);
  }
}

void UIDecompose::OnDecomposeClick(Node* /*button*/) {
  const PlayerData& player = ::player();
  if (mPlaced.empty()) return showTip(LangMappingKeys::ITEM_NoItem());
  if (const int left = ItemDataManager::Instance()->CountDown(); left >= 1) {
    return showRedTip(
        text::format(LangMappingKeys::ITEM_Countdown(), {QELUtility::ConvertToString(left)}));
  }
  // Refused if the iron would not fit: with 900 in store, 200 to come and a limit of 1000 nothing
  // is sent. This relies on the sum that PlacedChanged made last.
  if (player.GetIron() + addIronNumber > player.GetIronMax()) {
    return showTip(LangMappingKeys::SCM_BUILDMOREIRON());
  }
  const auto evt = std::make_shared<InvDecomposedItemsEvent>();
  evt->setDecomposedItems(PlacedItems());
  askBackend(this, evt, [this](const auto& answered) { snsReceived(answered); });
}

void UIDecompose::OnClearCDClick(Node* /*button*/) {
  const int left = ItemDataManager::Instance()->CountDown();
  if (left < 1) return;
  // Kept, so that the price sent is the one the player agreed to, though the countdown goes on
  // while the question is open.
  mCostGem = QELUtility::ConvertTimeToGem(left);
  askPlayer({this, &UIDecompose::OnConfirmClearCD},
            text::format(LangMappingKeys::ITEM_WarningClearCD(), {mCostGem}));
}

void UIDecompose::OnConfirmClearCD(bool ok) {
  if (!ok) return;
  const auto evt = std::make_shared<InvClearDecomposedCDEvent>();
  evt->setUseGem(mCostGem);
  askBackendForAnyAnswer(this, evt, [this](const auto& answered) {
    // An answer with an error code changes neither the countdown nor the gems here.
    if (const int error = answered->CodeErr()) return showTip(fmt::format("code with {}", error));
    snsReceived(answered);
  });
}

bool UIDecompose::snsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  ItemDataManager& bag = *ItemDataManager::Instance();
  if (const auto broken = std::dynamic_pointer_cast<InvDecomposedItemsEvent>(evt)) {
    // Serves both requests, told apart by their type.
    const auto& reply = *broken->Data();
    // Each item used lengthens the wait: three items with a unit of 60 put the next time 180 after
    // now.
    bag.SelfData()->next_decompose_ts = serverNow() + ItemAssets::Instance()->unitCountDown *
                                                          static_cast<int>(reply.UsedItems.size());
    bag.RemovedUsedItems(reply.UsedItems);
    bag.AddGainItems(reply.GainItems);
    player().ChangeResByServerData(reply.svRes);
    ClearPlaced();
    // The bag has changed, so the page of icons has to be listed anew.
    mPages.changed = true;
  } else if (const auto cleared = std::dynamic_pointer_cast<InvClearDecomposedCDEvent>(evt)) {
    if (cleared->Data() && cleared->Data()->contains("gem")) cleared->reinitGem();
    // Moving the time to now ends the wait.
    bag.SelfData()->next_decompose_ts = serverNow();
  }
  return true;
}
