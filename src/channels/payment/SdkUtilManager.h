// The order of older stores: it is posted, and the callback gets it once the order service has
// answered. One at a time.
#pragma once

#include "engine/object/Component.h"

class SdkUtilManager : public Component {
 public:
  struct NdBuyInfo {
    std::string goods_info, secure_code, transaction_id;
    double amount = 0, paid_amount = 0;
    std::string uid, game_id, package_id, sku_unit, site_id, custom_parameters;
    DESCRIBED(NdBuyInfo)
  };
  using RequestCallBack = Delegate<void(const std::shared_ptr<NdBuyInfo>& order)>;

  static SdkUtilManager* Instance();

  // Nothing happens while another order is under way.
  void RequestBuyInfo(const std::string& goodsId, const std::string& goodsInfo, double amount,
                      double paid_amount, const std::string& uid, const RequestCallBack& callback);

 private:
  Routine Request(std::shared_ptr<NdBuyInfo> order, RequestCallBack callback);

  bool mIsWaiting = false;  // for the order service
  DESCRIBED(SdkUtilManager)
};
