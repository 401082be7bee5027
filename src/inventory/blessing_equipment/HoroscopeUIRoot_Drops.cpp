// The bag of the equip window, and what follows when a blessing is dragged.
#include "api/items/GetBlessBagEvent.h"
#include "api/items/SendBlessEquipEvent.h"
#include "config/modes/BleesingConfigManager.h"
#include "config/modes/BlessingData.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "inventory/blessing_equipment/HoroscopeComposeSetting.h"
#include "inventory/blessing_equipment/HoroscopeItem.h"
#include "inventory/blessing_equipment/HoroscopeSelect.h"
#include "inventory/blessing_equipment/HoroscopeSpace.h"
#include "inventory/blessing_equipment/HoroscopeUIRoot.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingTexts.h"
#include "inventory/blessings/PopBlessComposeTip.h"
#include "inventory/blessings/PopBlessItemInfo.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/PopupTips.h"
#include "ui/events/HoroscopeItemEvent.h"

using ItemPlace = BlessingItemManager::ItemPlace;

static void tell(const std::string& key, float duration) {
  SnsGlobal::instance()->popupTips->PushTip(Conf::LangMappingKeys::GetString(key), {1, 0, 0},
                                            duration);
}

void HoroscopeUIRoot::showBag() {
  stopRoutines();
  clearSybom(listItems);
  clearSybom(listSpaces);
  for (int i = 0; i < maxSize; ++i) {
    auto* const space = Node::instantiate(SpacePrefab.get(), SpaceGird)->get<HoroscopeSpace>();
    space->node().localScale(Vec3::one());
    space->init(i, true);
    listSpaces.push_back(space);
  }
  if (auto* const grid = SpaceGird->get<Grid>()) grid->layout();
  run(createViews(BlessingItemManager::Instance()->GetAppointItems(ItemPlace::InBag, true)));
}

Routine HoroscopeUIRoot::createViews(std::vector<ItemPtr> items) {
  ScreenMask->active(true);
  for (const ItemPtr& item : items) {
    if (item->position < 0 || item->position >= static_cast<int>(listSpaces.size())) continue;
    listItems.push_back(createView(item, *listSpaces[item->position]));
    co_await seconds(0.05f);
  }
  ScreenMask->active(false);
}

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

void HoroscopeUIRoot::putInto(BlessEquipmentSpace& space, HoroscopeItem* view,
                              const ItemPtr& item) {
  view->Data(item);
  view->SetNameVisible(false);
  view->SetMouseMoveOver(&space.node());
  space.AddHoroscopeItem(view);
}

void HoroscopeUIRoot::putIntoBag(HoroscopeItem* view, const ItemPtr& item) {
  if (item->position < 0 || item->position >= static_cast<int>(listSpaces.size())) {
    return removeView(view);
  }
  putInto(*listSpaces[item->position], view, item);
  listItems.push_back(view);
}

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
  takeOut(view);
  view->RemoveEventListeners();
  view->node().destroy();
}

void HoroscopeUIRoot::takeTouches(const HoroscopeItem* only) {
  const auto set = [&](const Ref<HoroscopeItem>& view) {
    if (view) view->SetClickEnable(!only || view.get() == only);
  };
  for (const Ref<HoroscopeItem>& view : listItems) set(view);
  for (BlessEquipmentSpace* const slot : slots()) set(slot->GetEquipmentItem());
}

void HoroscopeUIRoot::onPress(const std::shared_ptr<NewBaseEvent>& evt) {
  auto* const view = dynamic_cast<HoroscopeItem*>(evt->target.get());
  if (!view) return;
  needMoveItem = view;
  PopHoroscopeInfo->node().active(true);
  PopHoroscopeInfo->SetInfo(view->Data());
  PopHoroscopeInfo->SetHoroscopeUI(this);
  view->SetMouseMove(SpacePanel);
  takeTouches(view);
  for (const Ref<HoroscopeSpace>& space : listSpaces) space->SetMoveItem(view);
  for (BlessEquipmentSpace* const slot : slots()) slot->SetMoveItem(view);
}

// The places below learn of the drop a little later.
void HoroscopeUIRoot::onRelease(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  if (!needMoveItem) return;
  needMoveItem->SetClickEnable(false);
  currReleaseFrame = 0;
  isReleaseDelay = true;
}

void HoroscopeUIRoot::judgeDrop() {
  if (!needMoveItem) return;
  const bool fromBag = needMoveItem->Data()->place < static_cast<int>(ItemPlace::InHero);
  fromBag ? judgeDropFromBag() : judgeDropFromSlot();
}

void HoroscopeUIRoot::judgeDropFromBag() {
  for (int position = 0; position < 2; ++position) {
    if (!slots()[position]->IsEquipment()) continue;
    return canEquip() ? equip(position) : giveBack();
  }
  const auto space =
      std::ranges::find_if(listSpaces, [](const auto& one) { return one->IsEquipment(); });
  if (space == listSpaces.end()) return giveBack();
  const Ref<HoroscopeItem> there = (*space)->GetEquipmentItem();
  if (there == needMoveItem) return giveBack();
  if (there) return askToCompose(there.get());
  const auto request = std::make_shared<SendBlessBagMoveEvent>();
  BlessingItemData moved = *needMoveItem->Data();
  moved.position = (*space)->Index();
  request->SetRequestData(moved);
  send(request);
}

void HoroscopeUIRoot::judgeDropFromSlot() {
  const auto space =
      std::ranges::find_if(listSpaces, [](const auto& one) { return one->IsEquipment(); });
  if (Space_1->IsEquipment() || Space_2->IsEquipment() || space == listSpaces.end() ||
      (*space)->HasItem()) {
    return giveBack();
  }
  const auto request = std::make_shared<SendBlessUnEquipEvent>();
  const BlessingItemData& item = *needMoveItem->Data();
  request->SetRequestData(item.item_guid, item.place, (*space)->Index());
  send(request);
}

bool HoroscopeUIRoot::canEquip() const {
  const auto row = BlessingTexts::rowOf(*needMoveItem->Data());
  const HoroscopeSelect* const target = selected();
  if (!row || !target) return false;
  const auto wearers = Conf::BleesingConfigManager::Instance()->GetCategoryDatas(row->Category_1);
  if (std::ranges::find(wearers, target->CurrObjectId(),
                        &Conf::BlessingCategoryData::QELObjectID) == wearers.end()) {
    tell("BS_Warn_Bless_Unfit", 1);
    return false;
  }
  for (const BlessEquipmentSpace* const slot : slots()) {
    const Ref<HoroscopeItem> worn = slot->GetEquipmentItem();
    const auto other = worn ? BlessingTexts::rowOf(*worn->Data()) : nullptr;
    if (!other || other->type != row->type) continue;
    tell("ITEM_BLESS_EQUIP_SAME_TYPE", 2);
    return false;
  }
  return true;
}

void HoroscopeUIRoot::send(const std::shared_ptr<ZVSnsEvent>& request) {
  askBackendForAnyAnswer(this, request, [this](const auto& answered) { snsReceived(*answered); });
}

void HoroscopeUIRoot::equip(int position) {
  const auto request = std::make_shared<SendBlessEquipEvent>();
  request->SetRequestData(needMoveItem->Data()->item_guid, static_cast<int>(targetPlace()),
                          position, targetId());
  send(request);
}

PopBlessComposeTip& HoroscopeUIRoot::composeTip() {
  if (!popBlessComposeTip) {
    popBlessComposeTip =
        Node::instantiate(ComposeTipPrefab.get(), PopPanel)->get<PopBlessComposeTip>();
    popBlessComposeTip->node().localScale(Vec3::one());
    popBlessComposeTip->node().localPosition({});
    popBlessComposeTip->AddEventListener(HoroscopeItemEvent::COMPOSE,
                                         {this, &HoroscopeUIRoot::onCompose});
    popBlessComposeTip->AddEventListener(HoroscopeItemEvent::VIP_COMPOSE,
                                         {this, &HoroscopeUIRoot::onVipCompose});
    popBlessComposeTip->AddEventListener(HoroscopeItemEvent::CLOSE,
                                         {this, &HoroscopeUIRoot::onComposeCancelled});
  }
  return *popBlessComposeTip;
}

void HoroscopeUIRoot::askToCompose(HoroscopeItem* used) {
  PopBlessComposeTip& question = composeTip();
  question.node().active(true);
  question.init(used->Data(), needMoveItem->Data());
}

void HoroscopeUIRoot::onCompose(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  const auto request = std::make_shared<SendBlessComposeEvent>();
  request->SetRequestData(popBlessComposeTip->UsedGuid(), popBlessComposeTip->TargetGuid());
  popBlessComposeTip->node().active(false);
  send(request);
}

void HoroscopeUIRoot::onVipCompose(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  popBlessComposeTip->node().active(false);
  send(std::make_shared<SendBlessVipComposeEvent>());
}

void HoroscopeUIRoot::onComposeCancelled(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  popBlessComposeTip->node().active(false);
  giveBack();
}

void HoroscopeUIRoot::onSettingClosed(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  if (PopSetting->MaxQuality() == limitQuality) return PopSetting->node().active(false);
  const auto request = std::make_shared<SendBlessMaxQualityEvent>();
  request->SetRequestData(PopSetting->MaxQuality());
  send(request);
}

void HoroscopeUIRoot::finishDrag() {
  takeTouches(nullptr);
  needMoveItem = nullptr;
  showInfos();
}

void HoroscopeUIRoot::giveBack() {
  if (needMoveItem) needMoveItem->SetMouseMoveOver(needMoveItem->OriginalParent());
  finishDrag();
}
