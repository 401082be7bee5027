// What stores share that offer the ways to pay of the table "cnf_iap".
#pragma once

#include "boot/start/ServerConfig.h"
#include "channels/payment/ChoosePayUI.h"
#include "channels/platform/IPlatform.h"
#include "config/shop/CnfIAPManager.h"

namespace QuvSP {

// Those of the running site; none as long as the table is not there.
inline PaySolutionList solutionsOfSite() {
  const auto table = Conf::CnfIAPManager::Instance()->Config();
  if (!table) return nullptr;
  const auto offered = std::make_shared<PaySolutionList::element_type>();
  for (const auto& row : table->cnf_iap) {
    if (row->enable > 0 && row->site_id == ServerConfig::IntSiteID()) offered->push_back(row);
  }
  return offered;
}

// The player chooses how to pay, then the waiting purchase is ordered. It belongs to the store.
template <class Purchase>
void orderAfterChoice(IPlatform& store, std::shared_ptr<Purchase>& waiting) {
  const auto order = [&store, &waiting](const std::shared_ptr<PayData>& chosen) {
    store.PayMode(chosen);
    const std::shared_ptr<Purchase> bought = std::exchange(waiting, nullptr);
    if (!bought) return;
    store.IPlatform::QuvStartSdkPay(bought->package_id, bought->productId, bought->productName,
                                    bought->productOrignalPrice, bought->productPrice, bought->uid);
  };
  ChoosePayUI::Open(ChoosePayUI::ResultHandler(&store, order), store.PaySolutions());
}

}  // namespace QuvSP
