/*
 * Checks receipts with Apple's server one after another. ValidateReceipt queues a receipt and
 * starts CheckAll unless it is already running; CheckAll has Check send the front one, then
 * removes it and reports the result. Receipts found good are remembered and answered without a
 * request, unless a refresh is asked for.
 */
#include "channels/ios/AppleserverManager.h"

#include "channels/platform/ChannelSettings.h"
#include "core/json/RuntimeJSON.h"
#include "engine/time/Routine.h"
#include "engine/web/WebRequest.h"
#include "net/requests/Reply.h"

using VqJson::RuntimeJSON;

namespace QuvSP {

DESCRIBE_ENUM(CheckedSk) { MEMBERS(None, Failed, Success, InAppIsEmpty); }

DESCRIBE(AppleInAppData) { FIELDS(quantity, product_id, transaction_id, purchase_date); }

DESCRIBE(AppleReceiptData) { FIELDS(in_app); }

DESCRIBE(AppleServerResponeData) { FIELDS(status, environment, receipt); }

DESCRIBE(AppleserverManager, Component) {}

void AppleserverManager::ValidateReceipt(const std::string& receipt, const ResultDlg& callback,
                                         bool refresh) {
  // In this case the callback runs before ValidateReceipt returns.
  if (!refresh && mValidated.contains(receipt)) return callback(CheckedSk::Success, receipt);
  mReceipts.push_back({refresh, receipt, callback});
  if (!Routines::running(mChecking)) mChecking = run(CheckAll());
}

Routine AppleserverManager::CheckAll() {
  while (!mReceipts.empty()) {
    CheckedSk result = CheckedSk::Failed;
    co_await Check(mReceipts.front().receipt, result);
    // Copied and removed before the callback runs, so the callback may queue another receipt; this
    // loop then picks it up.
    const SendReceiptData checked = mReceipts.front();
    mReceipts.erase(mReceipts.begin());
    // A successful refresh is not remembered, so it does not spare a later request by itself.
    if (result == CheckedSk::Success && !checked.isRefresh) mValidated.insert(checked.receipt);
    guarded("the result of a receipt", [&] { checked.resultDlg(result, checked.receipt); });
  }
}

static std::shared_ptr<AppleServerResponeData> replyOf(const WebRequest& web) {
  std::shared_ptr<AppleServerResponeData> reply;
  if (!web.failed()) {
    guarded("the reply to a receipt",
            [&] { reply = recordOf<AppleServerResponeData>(RuntimeJSON::jsonDecode(web.text())); });
  }
  // A failed request or unreadable reply gives a default record, so Check need not test for null.
  return reply ? reply : std::make_shared<AppleServerResponeData>();
}

// A failed attempt is repeated after a pause that grows.
Routine AppleserverManager::Check(std::string receipt, CheckedSk& result) {
  // The receipt is taken by value because the queue can grow and move its entries while this
  // waits. The result may be a reference, as CheckAll keeps it alive until this ends.
  const ChannelSettings& settings = ChannelSettings::get();
  const std::string body = RuntimeJSON::jsonEncode(JsonMap{{"receipt-data", receipt}});
  std::string url = settings.receiptUrl;
  for (int sent = 0; sent < cMaxSends; ++sent) {
    // The pauses are 0, 1, 2 seconds and so on, so the first attempt goes out at once.
    co_await seconds(static_cast<float>(sent));
    const auto web = WebRequest::post(url, body);
    web->header("Content-Type", "application/json");
    web->send();
    co_await web->finished();
    const auto reply = replyOf(*web);
    if (reply->status == cSandboxStatus) {
      // The sandbox address stays in use for the remaining attempts, and the switch itself has
      // used up one of them.
      url = settings.receiptSandboxUrl;
    } else if (reply->status == cValidatedStatus) {
      const bool bought = reply->receipt && !reply->receipt->in_app.empty();
      // A valid receipt without purchases is kept apart from a success, and so is not remembered.
      result = bought ? CheckedSk::Success : CheckedSk::InAppIsEmpty;
      co_return;
    } else if (reply->status > 0) {
      // Any other positive status is taken as final and is not repeated.
      result = CheckedSk::None;
      co_return;
    }
  }
  // The result is left untouched here and stays at Failed, as CheckAll has set it.
  Log::error("Check failed {} times; the receipt counts as not paid", cMaxSends);
}

}  // namespace QuvSP
