/*
 * Describes the payment enums and records, so that general code such as the JSON reader can handle
 * them by field.
 */
#include "channels/payment/PayData.h"

namespace QuvSP {

DESCRIBE_ENUM(IAPMode) {
  MEMBERS(IOSPay, Abc0005, Abc0010, Abc250, Abc251, Abc255, Abc260, Abc0265, Abc1001, Abc2001,
          Abc3001);
}

DESCRIBE_ENUM(OpenMode) { MEMBERS(None, Native, Web, Unknow); }

DESCRIBE(PayData) { FIELDS(mode, open_mode, alias); }

DESCRIBE(PayDescInfo) {
  FIELDS(package_id, productId, productName, productOrignalPrice, productPrice, uid);
}

DESCRIBE(WebResponeData) { FIELDS(code, h5); }

DESCRIBE(WxPayReq) { FIELDS(appid, partnerid, prepayid, package, noncestr, timestamp, sign); }

}  // namespace QuvSP

namespace Conf {

// Only the row's own fields stand here; mode, open_mode and alias are described with its base,
// PayData.
DESCRIBE(CustomIAPData, QuvSP::PayData) { FIELDS(enable, channel_id, site_id, enable_android); }

}  // namespace Conf
