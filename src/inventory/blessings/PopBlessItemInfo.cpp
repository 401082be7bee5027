/*
 * Shows one blessing and sells it in three steps: the player is asked, the backend is asked, and
 * only its reply changes the store, the equip window and the gold. mSellBless is the blessing on
 * show; it may change while an answer is awaited, so each step carries its own item along.
 */
#include "inventory/blessings/PopBlessItemInfo.h"

#include "api/items/SendBlessOnceEvent.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/ServerResData.h"
#include "inventory/blessing_equipment/HoroscopeUIRoot.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingTexts.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/requests/Reply.h"
#include "ui/dialogs/DialogUI.h"

using Conf::LangMappingKeys;

DESCRIBE(PopBlessItemInfo, Component) {
  PARTS(TxtInfo, TxtExp, TxtBaseExp);
  PART(btnSell, "Btn_Sell");
  HANDLERS(OnClickSell);
}

void PopBlessItemInfo::SetInfo(const std::shared_ptr<BlessingItemData>& item) {
  const auto experience = [&](const char* column, int level) {
    return BlessingTexts::experience(item->quality, column, level);
  };
  TxtExp->text(fmt::format("EXP. {} / {}", item->exp, experience("LV_", item->level)));
  // The base value is that of level 1, whatever level the blessing has, while the line above uses
  // its present level.
  TxtBaseExp->text(LangMappingKeys::GetString("BS_BASE_EXP") +
                   std::to_string(experience("LV_EAT_", 1)));
  TxtInfo->text(BlessingTexts::effectOf(*item));
  mSellBless = item;
  btnSell->active(Conf::GameplayConfManager::Instance()->GetConfField("CanSellBagBless") > 0);
}

// Also drops the item, so that a click on the button does nothing until SetInfo() is called again.
void PopBlessItemInfo::ClearInfo() {
  for (const Ref<Label>& label : {TxtInfo, TxtExp, TxtBaseExp}) label->text("");
  mSellBless = nullptr;
  btnSell->active(false);
}

void PopBlessItemInfo::SetHoroscopeUI(HoroscopeUIRoot* window) { mUiRoot = window; }

void PopBlessItemInfo::OnClickSell() {
  if (!mSellBless) return;
  // The item is captured by value: a yes sells the blessing that was asked about, even if another
  // is on show by then.
  const DialogUI::deResult answer = {this, [this, item = mSellBless](bool ok) {
                                       if (ok) sell(item);
                                     }};
  askPlayer(answer, LangMappingKeys::MSG_SUREFORSELLTITLE(), LangMappingKeys::DC_Message());
}

void PopBlessItemInfo::sell(const std::shared_ptr<BlessingItemData>& item) {
  const auto request = std::make_shared<SellBagBlessEvent>();
  request->SetData(item->item_guid);
  askBackend(this, request, [this, item](const auto& answered) { sold(item, *answered->Data()); });
}

void PopBlessItemInfo::sold(const std::shared_ptr<BlessingItemData>& item,
                            const SendSellOnceEvent_BlessSellOnceData& reply) {
  // Removed only if the reply lists it; otherwise the blessing stays in the store and in the
  // window.
  if (std::ranges::find(reply.items, item->item_guid, &BlessingItemData::item_guid) !=
      reply.items.end()) {
    BlessingItemManager::Instance()->ForceDelectBlessing(item);
    if (mUiRoot) mUiRoot->ForceDelectBlessing(item);
  }
  // A gold of 0 is taken as not given and leaves the player's amount alone.
  if (reply.gold != 0) player().SyncServerData({.gold = reply.gold});
  // If the player has moved on to another blessing, its text must stay.
  if (mSellBless == item) ClearInfo();
}

DESCRIBE(PopBlessItemInfo::SellBagBlessEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PopBlessItemInfo::SellBagBlessEvent::SetData(const std::string& item_guid) {
  addJsonDataArray("items", item_guid);
}

// Reads the same record as a sale from the tray.
std::shared_ptr<SendSellOnceEvent_BlessSellOnceData> PopBlessItemInfo::SellBagBlessEvent::Data() {
  return recordOf<SendSellOnceEvent::BlessSellOnceData>(RecvData());
}
