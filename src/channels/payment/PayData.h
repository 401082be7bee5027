// The ways to pay that a store offers, and what the store is told about a purchase. Orders stand in
// OrderData.h, the pop-up that lets the player choose in ChoosePayUI.h.
#pragma once

namespace QuvSP {

// Known values of PayData::mode. Those from Abc251 on go through the payment aggregator.
enum class IAPMode : int {
  IOSPay = 1,
  Abc0005 = 5,   // Alipay
  Abc0010 = 10,  // WeChat
  Abc250 = 250,
  Abc251 = 251,
  Abc255 = 255,
  Abc260 = 260,
  Abc0265 = 265,
  Abc1001 = 1001,
  Abc2001 = 2001,
  Abc3001 = 3001
};

// How the page opens on which the player pays.
enum class OpenMode : int { None = 0, Native = 5, Web = 10, Unknow = 100 };

struct PayData {
  int mode = 0;       // an IAPMode
  int open_mode = 0;  // an OpenMode
  std::string alias;  // on the button of the pay chooser

  virtual ~PayData() = default;
  DESCRIBED(PayData)
};

// None as long as a store has not made its list; an empty one has nothing to choose from.
using PaySolutionList = std::shared_ptr<std::vector<std::shared_ptr<PayData>>>;

// A purchase that waits for the player's choice of a way to pay.
struct PayDescInfo {
  std::string package_id, productId, productName;
  double productOrignalPrice = 0, productPrice = 0;
  std::string uid;
  DESCRIBED(PayDescInfo)
};

// The answer to an order that is paid on a web page.
struct WebResponeData {
  int code = 0;    // 0: open the page
  std::string h5;  // its address
  DESCRIBED(WebResponeData)
};

// What a payment through WeChat needs, in this order.
struct WxPayReq {
  std::string appid, partnerid, prepayid, package, noncestr, timestamp, sign;
  DESCRIBED(WxPayReq)
};

}  // namespace QuvSP

namespace Conf {

// A row of the table "cnf_iap".
struct CustomIAPData : QuvSP::PayData {
  int enable = 0;      // above 0: it is offered
  int channel_id = 0;  // the aggregator's own number of this way to pay
  int site_id = 0;
  int enable_android = 0;
  DESCRIBED(CustomIAPData)
};

}  // namespace Conf
