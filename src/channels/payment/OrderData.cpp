/*
 * Lists the fields of an order for the type descriptions.
 */
#include "channels/payment/OrderData.h"

namespace QuvSP {

DESCRIBE(OrderData) {
  FIELDS(orderId, package_id, productId, productName, amount, paid_amount, uid, mode, desc);
}

}  // namespace QuvSP
