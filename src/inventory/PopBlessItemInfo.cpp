/*
 * Lists three texts and a sell button for the pop-up, and describes the event type nested in it
 * for selling a blessing from the bag.
 */
#include "inventory/PopBlessItemInfo.h"

DESCRIBE(PopBlessItemInfo, Component) {
  PARTS(TxtInfo, TxtExp, TxtBaseExp);
  // The member btnSell and the name Btn_Sell differ, so the name is given outright.
  PART(btnSell, "Btn_Sell");
  HANDLERS(OnClickSell);
}

void PopBlessItemInfo::SetInfo(const std::shared_ptr<BlessingItemData>& /*item*/) { NOT_BUILT(); }

void PopBlessItemInfo::ClearInfo() { NOT_BUILT(); }

void PopBlessItemInfo::SetHoroscopeUI(HoroscopeUIRoot* /*window*/) { NOT_BUILT(); }

void PopBlessItemInfo::OnClickSell() { NOT_BUILT(); }

// api_name stands under CONSTANTS and not FIELDS, which keeps it apart from the data of a single
// event.
DESCRIBE(PopBlessItemInfo::SellBagBlessEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PopBlessItemInfo::SellBagBlessEvent::SetData(const std::string& /*item_guid*/) { NOT_BUILT(); }

std::shared_ptr<SendSellOnceEvent_BlessSellOnceData> PopBlessItemInfo::SellBagBlessEvent::Data() {
  NOT_BUILT();
}
