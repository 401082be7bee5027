// Ways to pay that the stores of the channels offer.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct CustomIAPData;

struct CnfCustomIAP {
  Rows<CustomIAPData> cnf_iap;
  DESCRIBED(CnfCustomIAP)
};

class CnfIAPManager : public BaseConf<CnfIAPManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_iap";

  void ParseServerConf(const std::string& bts) override;

  const std::shared_ptr<CnfCustomIAP>& Config() const { return cnf; }
  std::shared_ptr<CustomIAPData> GetData(int mode);

 private:
  std::shared_ptr<CnfCustomIAP> cnf;
  DESCRIBED(CnfIAPManager)
};

}  // namespace Conf
