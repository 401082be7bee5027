/*
 * Keeps one purchase component alive across scenes, fetches its settings when they are first asked
 * for, and turns the results of receipt checks into log entries. Both result handlers go through
 * one helper, which adds the call stack to the handler's name and the result.
 */
#include "channels/ios/CorvuIAPManager.h"

#include "channels/ios/AppleserverManager.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "net/session/QELFileLog.h"

namespace QuvSP {

DESCRIBE(IAPValidatedConf) { FIELDS(refreshIAPAtStart, localValidatedIAP); }

DESCRIBE(ReceiptData) { FIELDS(Store, TransactionID, Payload); }

DESCRIBE(ProductProcessResult) { FIELDS(transaction_id); }

DESCRIBE(RefreshProductResult) { FIELDS(code, process_results); }

DESCRIBE(CorvuIAPManager, Component) {}

CorvuIAPManager* CorvuIAPManager::Instance() {
  static Static<Ref<CorvuIAPManager>> instance;
  // The reference is tested on each call, not just the first, so an empty one leads to a new node
  // and component.
  if (!*instance) {
    Node* const node = Node::create("_CorvuIAPManager");
    node->survivesScenes = true;
    *instance = node->add<CorvuIAPManager>();
  }
  return *instance;
}

const std::shared_ptr<IAPValidatedConf>& CorvuIAPManager::IAPConfig() {
  // A null answer is not remembered: the next call asks for the configuration again.
  if (!mIAPCfg) mIAPCfg = Conf::GameplayConfManager::Instance()->GetConfig<IAPValidatedConf>();
  return mIAPCfg;
}

// The receipt itself stays on this device.
static void report(const char* handler, CheckedSk result) {
  // Without a log the result is dropped, and the handlers do nothing else with it.
  if (const Ref<QELFileLog> log = QELFileLog::instance()) {
    log->SendPurchaseException(fmt::format("{} result={}", handler, enumText(result)),
                               Log::callStack());
  }
}

void CorvuIAPManager::OnAppleServerRefreshValidated(CheckedSk result,
                                                    const std::string& /*receipt*/) {
  report("OnAppleServerRefreshValidated", result);
}

void CorvuIAPManager::OnAppleServerPurchaseValidated(CheckedSk result,
                                                     const std::string& /*receipt*/) {
  report("OnAppleServerPurchaseValidated", result);
}

}  // namespace QuvSP
