// One order of a real-money purchase: of the order service, or of the backend, which alone fills
// `mode` and `desc`.
#pragma once

namespace QuvSP {

struct OrderData {
  std::string orderId;  // the transaction id, a GUID that is never used again
  std::string package_id, productId, productName;
  double amount = 0, paid_amount = 0;  // before and after a discount
  std::string uid;                     // the player's account
  int mode = 0;                        // PayData::mode
  std::string desc;                    // for the store's own code
  DESCRIBED(OrderData)
};

}  // namespace QuvSP
