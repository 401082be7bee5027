/*
 * Keeps the payment rows in one shared holder, made anew at each parse, and finds a row by its
 * mode; without a holder the lookup gives null.
 */
#include "config/shop/CnfIAPManager.h"

#include "channels/payment/PayData.h"

namespace Conf {

DESCRIBE(CnfCustomIAP) { FIELDS(cnf_iap); }

DESCRIBE(CnfIAPManager, Conf::AConf) {}

void CnfIAPManager::ParseServerConf(const std::string& bts) {
  cnf = std::make_shared<CnfCustomIAP>();
  cnf->cnf_iap = ReadRows<CustomIAPData>(DecodeRows(bts));
}

std::shared_ptr<CustomIAPData> CnfIAPManager::GetData(int mode) {
  CheckLazyLoad();
  return cnf ? Find<&CustomIAPData::mode>(cnf->cnf_iap, mode) : nullptr;
}

}  // namespace Conf
