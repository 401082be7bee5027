// Checks receipts of the store on iOS, one after the other: with the store's production service,
// and with its sandbox when the receipt belongs there. Each check ends with one result, and only a
// readable answer of the store makes it a success.
#pragma once

#include "engine/object/Component.h"

namespace QuvSP {

enum class CheckedSk : int { None = 0, Failed = 2, Success = 3, InAppIsEmpty = 4 };

struct AppleInAppData {
  std::string quantity, product_id, transaction_id, purchase_date;
  DESCRIBED(AppleInAppData)
};

struct AppleReceiptData {
  std::vector<std::shared_ptr<AppleInAppData>> in_app;
  DESCRIBED(AppleReceiptData)
};

struct AppleServerResponeData {
  int status = -1;  // what has none is no answer
  std::string environment;
  std::shared_ptr<AppleReceiptData> receipt;
  DESCRIBED(AppleServerResponeData)
};

class AppleserverManager : public Component {
 public:
  using ResultDlg = Delegate<void(CheckedSk result, const std::string& receipt)>;

  // The receipt is Base64. One that has passed in this run is not sent again, unless to refresh it.
  void ValidateReceipt(const std::string& receipt, const ResultDlg& callback, bool refresh);

 private:
  struct SendReceiptData {
    bool isRefresh = false;
    std::string receipt;
    ResultDlg resultDlg;
  };
  static constexpr int cValidatedStatus = 0, cSandboxStatus = 21007;  // of the store's reply
  static constexpr int cMaxSends = 5;                                 // of one receipt

  Routine CheckAll();
  Routine Check(std::string receipt, CheckedSk& result);

  std::vector<SendReceiptData> mReceipts;  // the oldest first; it is the one under check
  std::unordered_set<std::string> mValidated;
  int mChecking = 0;  // the routine
  DESCRIBED(AppleserverManager)
};

}  // namespace QuvSP
