// Checks receipts of the store on iOS, one after the other: with the store's production service,
// and with its sandbox when the receipt belongs there.
#pragma once

#include "core/FileDownloadManager.h"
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
  int status = 0;
  std::string environment;
  std::shared_ptr<AppleReceiptData> receipt;
  DESCRIBED(AppleServerResponeData)
};

class AppleserverManager : public Component, public ZVTools::IFileDownload {
 public:
  using ResultDlg = Delegate<void(CheckedSk result, const std::string& receipt)>;

  // The receipt is Base64. A refresh is always sent.
  void ValidateReceipt(const std::string& receipt, const ResultDlg& callback, bool refresh);
  void OnFileDownloadFinished(const std::string& fName, const std::optional<std::string>& text,
                              const std::optional<std::string>& bts, const Value& args) override;
  void onFrame() override;

 private:
  enum class UploadSk : int {
    None = 0,
    SendToOnline = 1,
    SendToSandbox = 2,
    Waiting = 3,
    Done = 4,
    FinishAll = 5
  };
  struct SendReceiptData {
    bool isRefresh = false;
    std::string receipt;
    ResultDlg resultDlg;
    CheckedSk result = CheckedSk::None;
  };
  static constexpr int cValidatedStatus = 0, cSandboxStatus = 21007;  // of the store's reply

  std::vector<SendReceiptData> mReceipts;  // the oldest first
  std::optional<SendReceiptData> mPendingReceipt;
  UploadSk mState = UploadSk::None;
  bool mValidateChecked = false;  // a purchase has been checked in this run
  DESCRIBED(AppleserverManager)
};

}  // namespace QuvSP
