/*
 * Lets the player pack a red packet from items in the bag and hands the result to a callback. Init
 * copies the owned items into mSettingData and binds one picker to the number of people and one to
 * each shown item. A click changes the picker's number, which its delegate writes into the data;
 * for items the diamond total is then worked out again. Sending needs at least one item, passes
 * the data on and closes the popup.
 */
#include "social/alliance_social/UIPopRedPacketSettings.h"

#include "api/alliance/SendUnionRedPacketEvent.h"
#include "config/items/ConsumableConf.h"
#include "config/shop/NewShopConfManager.h"
#include "config/shop/RedPacket.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/TextInput.h"
#include "engine/widgets/Translation.h"
#include "game/AtHand.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(UIPopRedPacketSettings::UINumberRef) { FIELDS(goRoot, txtLeft, btnLeft, btnRight); }

void UIPopRedPacketSettings_UINumberRef::Init(const Component& owner, int min, int number,
                                              int total, const Delegate<void(int)>& changed) {
  mMin = min;
  mNum = number;
  mTotal = total;
  mDlg = changed;
  // The click handler keeps the address of this picker, so it must stay where it is after Init;
  // growing uiRedPackets later would leave the handlers with old addresses.
  const auto bind = [&](const Button& button, void (UIPopRedPacketSettings_UINumberRef::*step)()) {
    ClickListener& clicks = ClickListener::of(button.node());
    // A second Init adds no second handler. The one already there reads the current fields, so it
    // works with the new limits too.
    if (!clicks.click) clicks.click = {&owner, [this, step](Node*) { (this->*step)(); }};
  };
  bind(*btnLeft, &UIPopRedPacketSettings_UINumberRef::OnLeftClick);
  bind(*btnRight, &UIPopRedPacketSettings_UINumberRef::OnRightClick);
  // Init draws the number but does not call the delegate; the caller's data must already hold the
  // same number.
  Refresh();
}

void UIPopRedPacketSettings_UINumberRef::Refresh() {
  txtLeft->text(fmt::format("{}/{}", mNum, mTotal));
}

void UIPopRedPacketSettings_UINumberRef::OnLeftClick() {
  // At the lower limit the number stays, yet the delegate is still called with it.
  if (mNum > mMin) --mNum;
  Refresh();
  mDlg(mNum);
}

void UIPopRedPacketSettings_UINumberRef::OnRightClick() {
  // With a total of 3, clicks lead from 0 to 1, 2 and 3, and a further one leaves it at 3.
  if (mNum < mTotal) ++mNum;
  Refresh();
  mDlg(mNum);
}

DESCRIBE(UIPopRedPacketSettings::UIPeopleSettingRef, UIPopRedPacketSettings_UINumberRef) {}

DESCRIBE(UIPopRedPacketSettings::UIRedPacketRef, UIPopRedPacketSettings_UINumberRef) {
  FIELDS(icon, sprite);
}

void UIPopRedPacketSettings_UIRedPacketRef::Refresh() {
  // The base writes the number and this adds the picture. Init reaches it through the virtual
  // call.
  UIPopRedPacketSettings_UINumberRef::Refresh();
  icon->picture(sprite);
}

DESCRIBE(UIPopRedPacketSettings, Component) {
  PARTS(uiPeopleRef, uiRedPackets, txtDiamondNum, sprDiamond, txtDesc);
  HANDLERS(OnSendClick, OnCloseClick);
}

Ref<UIPopRedPacketSettings> UIPopRedPacketSettings::Open(Node* parent, const SendDlg& callback) {
  const auto popup =
      QuvUIUtility::CreateInstance(PrefabAssets::Instance()->pfbPopRedPacketSettings.get(), parent);
  popup->node().active(true);
  popup->Init(callback);
  return popup;
}

Ref<UIPopRedPacketSettings> UIPopRedPacketSettings::OpenPersonal(Node* parent,
                                                                 const SendDlg& callback,
                                                                 const std::string& uid) {
  // Open runs Init, which makes mSettingData anew; the uid can be set only after that.
  const auto popup = Open(parent, callback);
  popup->node().localPosition({0, 0, -300});
  popup->InitPersonal(uid);
  return popup;
}

void UIPopRedPacketSettings::InitPersonal(const std::string& uid) {
  mSettingData->target_uid = uid;
  // Hides the picker for people; the numbers that Init chose remain in the data.
  uiPeopleRef.goRoot->active(false);
}

void UIPopRedPacketSettings::Init(const SendDlg& callback) {
  mDlg = callback;
  mSettingData = std::make_shared<SendUnionRedPacketEvent_RedPacketSendData>();
  Conf::NewShopConfManager& rules = *Conf::NewShopConfManager::Instance();
  mSettingData->people = {rules.DefaultPeople(), rules.MaxPeople()};
  mOwned = ItemDataManager::Instance()->getCategories<Conf::RedPacket>(Inv::Item::InTheBag);
  // items gets one entry for each owned item, in the same order, so one index serves both lists.
  for (const auto& item : mOwned) {
    auto& entry = mSettingData->items.emplace_back();
    entry.guid = item->item_guid;
    entry.stack = item->stack;
  }
  auto& people = mSettingData->people;
  uiPeopleRef.Init(*this, rules.MinPeople(), people.brack_num, people.brack_total,
                   {this, [this](int number) { mSettingData->people.brack_num = number; }});
  for (std::size_t i = 0; i < uiRedPackets.size(); ++i) {
    // Slots beyond the owned items are hidden. With 2 items and 4 slots, slots 0 and 1 show; items
    // beyond the last slot have no picker.
    uiRedPackets[i].goRoot->active(i < mOwned.size());
    if (i >= mOwned.size()) continue;
    const auto row = Conf::NewShopConfManager::Instance()->GetConf(mOwned[i]->item_code);
    // Set before Init, whose Refresh draws it. An item without a row in the table gets an empty
    // name.
    uiRedPackets[i].sprite = row ? row->sprite : "";
    // The index is captured by value, because the loop variable is gone when a click comes.
    uiRedPackets[i].Init(*this, 0, 0, mSettingData->items[i].stack, {this, [this, i](int number) {
                                                                       mSettingData->items[i].num =
                                                                           number;
                                                                       ShowDiamonds();
                                                                     }});
  }
  ShowDiamonds();
}

void UIPopRedPacketSettings::ShowDiamonds() {
  int diamonds = 0;
  for (std::size_t i = 0; i < mOwned.size(); ++i) {
    const auto row = Conf::NewShopConfManager::Instance()->GetConf(mOwned[i]->item_code);
    // Worth of one piece times pieces chosen: two at 50 and one at 100 make 200. An item without a
    // row adds nothing.
    if (row) diamonds += row->param_1 * mSettingData->items[i].num;
  }
  txtDiamondNum->text(std::to_string(diamonds));
  const Vec3 place = sprDiamond->node().localPosition();
  sprDiamond->node().localPosition(
      {QuvUIUtility::GetWidgetRightPos(txtDiamondNum.get()), place.y, place.z});
}

void UIPopRedPacketSettings::OnSendClick() {
  const bool chosen =
      std::ranges::any_of(mSettingData->items, [](const auto& entry) { return entry.num > 0; });
  // Leaves the popup open, so that the player can still choose.
  if (!chosen) return showTip(Conf::LangMappingKeys::GetString("RP_SendPacketError"));
  // With no wish typed in, the placeholder that the player sees is sent, in its translated form.
  mSettingData->desc =
      txtDesc->text().empty() ? Translation::shown(txtDesc->defaultText) : txtDesc->text();
  // The receiver gets shared data and may keep it after the popup is gone.
  mDlg(mSettingData);
  OnCloseClick();
}

void UIPopRedPacketSettings::OnCloseClick() {
  node().active(false);
  node().destroy();
}
