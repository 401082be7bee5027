/*
 * Describes the receipt checker and the store's reply, which is nested: the response holds a
 * receipt, and the receipt lists its purchases in in_app.
 */
#include "channels/AppleserverManager.h"

namespace QuvSP {

DESCRIBE_ENUM(CheckedSk) { MEMBERS(None, Failed, Success, InAppIsEmpty); }

// These names are also the keys in the store's JSON, so they have to keep this exact spelling.
DESCRIBE(AppleInAppData) { FIELDS(quantity, product_id, transaction_id, purchase_date); }

DESCRIBE(AppleReceiptData) { FIELDS(in_app); }

DESCRIBE(AppleServerResponeData) { FIELDS(status, environment, receipt); }

DESCRIBE(AppleserverManager, Component, ZVTools::IFileDownload) {}

void AppleserverManager::ValidateReceipt(const std::string& /*receipt*/,
                                         const ResultDlg& /*callback*/, bool /*refresh*/) {
  NOT_BUILT();
}

void AppleserverManager::OnFileDownloadFinished(const std::string& /*fName*/,
                                                const std::optional<std::string>& /*text*/,
                                                const std::optional<std::string>& /*bts*/,
                                                const Value& /*args*/) {
  NOT_BUILT();
}

void AppleserverManager::onFrame() { NOT_BUILT(); }

}  // namespace QuvSP
