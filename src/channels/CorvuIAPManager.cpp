/*
 * Describes the purchase manager and the records around it: configuration, receipt, and the
 * results of a refresh. Refresh and purchase validation have separate callbacks with the same
 * parameters.
 */
#include "channels/CorvuIAPManager.h"

namespace QuvSP {

DESCRIBE(IAPValidatedConf) { FIELDS(refreshIAPAtStart, localValidatedIAP); }

// Spelling and capitals count: this record has TransactionID, while ProductProcessResult has
// transaction_id.
DESCRIBE(ReceiptData) { FIELDS(Store, TransactionID, Payload); }

DESCRIBE(ProductProcessResult) { FIELDS(transaction_id); }

// The result has a code of its own beside process_results.
DESCRIBE(RefreshProductResult) { FIELDS(code, process_results); }

DESCRIBE(CorvuIAPManager, Component) {}

CorvuIAPManager* CorvuIAPManager::Instance() { NOT_BUILT(); }

const std::shared_ptr<IAPValidatedConf>& CorvuIAPManager::IAPConfig() { NOT_BUILT(); }

// Has the signature of OnAppleServerPurchaseValidated, so the compiler won't notice if the two are
// mixed up.
void CorvuIAPManager::OnAppleServerRefreshValidated(CheckedSk /*result*/,
                                                    const std::string& /*receipt*/) {
  NOT_BUILT();
}

void CorvuIAPManager::OnAppleServerPurchaseValidated(CheckedSk /*result*/,
                                                     const std::string& /*receipt*/) {
  NOT_BUILT();
}

}  // namespace QuvSP
