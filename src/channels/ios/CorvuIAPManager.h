// Purchases on iOS. None is made here; it only reports the results of receipt checks.
#pragma once

#include "engine/object/Component.h"

namespace QuvSP {

enum class CheckedSk : int;

struct IAPValidatedConf {
  int refreshIAPAtStart = 0;
  int localValidatedIAP = 0;
  DESCRIBED(IAPValidatedConf)
};

// A receipt as it comes from the store.
struct ReceiptData {
  std::string Store, TransactionID, Payload;
  DESCRIBED(ReceiptData)
};

struct ProductProcessResult {
  std::string transaction_id;
  DESCRIBED(ProductProcessResult)
};

// The backend's answer to a refresh: what it has dealt with.
struct RefreshProductResult {
  int code = 0;
  std::vector<std::shared_ptr<ProductProcessResult>> process_results;
  DESCRIBED(RefreshProductResult)
};

class CorvuIAPManager : public Component {
 public:
  static CorvuIAPManager* Instance();  // made when it is missing

  const std::shared_ptr<IAPValidatedConf>& IAPConfig();
  void Init(const std::vector<std::string>& /*ids*/) {}
  void RefreshAppReceipt() {}
  void InitProccessingProduct() {}
  bool PurchaseProduct(const std::string& /*productId*/, const std::string& /*orderId*/) {
    return true;
  }
  bool CanMakePayments() const { return true; }

  // For AppleserverManager::ValidateReceipt.
  void OnAppleServerRefreshValidated(CheckedSk result, const std::string& receipt);
  void OnAppleServerPurchaseValidated(CheckedSk result, const std::string& receipt);

 private:
  std::shared_ptr<IAPValidatedConf> mIAPCfg;
  DESCRIBED(CorvuIAPManager)
};

}  // namespace QuvSP
