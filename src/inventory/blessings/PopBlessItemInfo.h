// What the equip window tells of a blessing, with a button that sells it.
#pragma once

#include "engine/object/Component.h"
#include "net/requests/ZVSnsEvent.h"

class HoroscopeUIRoot;
class Label;
struct BlessingItemData;
// Declared under a name of its own, because a type nested in a class cannot be declared ahead
// without that class.
struct SendSellOnceEvent_BlessSellOnceData;

class PopBlessItemInfo : public Component {
 public:
  // Sells from the bag; SetData() adds the guid to an array named "items".
  class SellBagBlessEvent : public ZVSnsEvent {
   public:
    void SetData(const std::string& item_guid);
    std::shared_ptr<SendSellOnceEvent_BlessSellOnceData> Data();

   private:
    static constexpr const char* api_name = "blessing.sellBagItems";
    DESCRIBED(SellBagBlessEvent)
  };

  Ref<Label> TxtInfo, TxtExp, TxtBaseExp;
  Ref<Node> btnSell;

  void SetInfo(const std::shared_ptr<BlessingItemData>& item);
  void ClearInfo();
  void SetHoroscopeUI(HoroscopeUIRoot* window);
  void OnClickSell();

 private:
  void sell(const std::shared_ptr<BlessingItemData>& item);
  void sold(const std::shared_ptr<BlessingItemData>& item,
            const SendSellOnceEvent_BlessSellOnceData& reply);

  // May be unset; then a sale changes only the store.
  Ref<HoroscopeUIRoot> mUiRoot;
  // Null while no blessing is shown, which makes OnClickSell() return at once.
  std::shared_ptr<BlessingItemData> mSellBless;
  DESCRIBED(PopBlessItemInfo)
};
