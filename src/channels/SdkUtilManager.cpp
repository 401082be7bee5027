/*
 * Describes the order component and its record, and defines the request call and the frame step,
 * which share the status, order and callback held by the component.
 */
#include "channels/SdkUtilManager.h"

DESCRIBE(SdkUtilManager, Component) {}

Ref<SdkUtilManager> SdkUtilManager::Instance() { NOT_BUILT(); }

void SdkUtilManager::RequestBuyInfo(const std::string& /*goodsId*/,
                                    const std::string& /*goodsInfo*/, double /*amount*/,
                                    double /*paid_amount*/, const std::string& /*uid*/,
                                    const RequestCallBack& /*callback*/) {
  NOT_BUILT();
}

void SdkUtilManager::onFrame() { NOT_BUILT(); }

// All eleven members are listed. Both amounts are doubles; the rest is text, site_id included.
DESCRIBE(SdkUtilManager::NdBuyInfo) {
  FIELDS(goods_info, secure_code, transaction_id, amount, paid_amount, uid, game_id, package_id,
         sku_unit, site_id, custom_parameters);
}
