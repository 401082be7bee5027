// The order of older stores: it is posted, and the callback gets it once the order service has
// answered. One at a time.
#pragma once

#include "engine/object/Component.h"

class WebRequest;

class SdkUtilManager : public Component {
 public:
  struct NdBuyInfo {
    std::string goods_info, secure_code, transaction_id;
    double amount = 0, paid_amount = 0;
    std::string uid, game_id, package_id, sku_unit, site_id, custom_parameters;
    DESCRIBED(NdBuyInfo)
  };
  using RequestCallBack = Delegate<void(const std::shared_ptr<NdBuyInfo>& order)>;

  static Ref<SdkUtilManager> Instance();

  void RequestBuyInfo(const std::string& goodsId, const std::string& goodsInfo, double amount,
                      double paid_amount, const std::string& uid, const RequestCallBack& callback);
  void onFrame() override;

 private:
  enum class SdkSk : int { None = 0, Init = 1, Request = 2, Waiting = 3, Error = 4, Done = 5 };

  SdkSk mStatus = SdkSk::None;
  std::shared_ptr<NdBuyInfo> mOrder;
  std::shared_ptr<WebRequest> reqWww;
  RequestCallBack evtRequestCallBack;
  DESCRIBED(SdkUtilManager)
};
