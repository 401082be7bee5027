/*
 * Declares the purchase manager as a Component and its data records as plain structs.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvSP {

class CorvuIAPManager : public Component {
 public:
  // With int fixed as the underlying type, any int is a valid value after a cast, though no names
  // are listed.
  enum class CorvuIAPSk : int {};
  DESCRIBED(CorvuIAPManager)
};

struct IAPValidatedConf {
  DESCRIBED(IAPValidatedConf)
};

struct ProductProcessResult {
  DESCRIBED(ProductProcessResult)
};

struct ReceiptData {
  DESCRIBED(ReceiptData)
};

struct RefreshProductResult {
  DESCRIBED(RefreshProductResult)
};

}  // namespace QuvSP
