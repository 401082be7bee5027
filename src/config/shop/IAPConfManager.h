// What the packs of diamonds are called in the store.
#pragma once

#include "config/core/BaseConf.h"
#include "game/objects/QELObjectID.h"

namespace Conf {

class IAPConfManager : public BaseConf<IAPConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_iaps";

  struct StoreConf {
    QELObjectID treasure_id = IID_DIAMOND_DAILY;
    std::string iap_id, iap_type;
    DESCRIBED(StoreConf)
  };

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<StoreConf> GetConf(QELObjectID iid);
  std::vector<std::string> StoreIds();  // also of packs that are not on sale

 private:
  Rows<StoreConf> mStoreCnfs;
  DESCRIBED(IAPConfManager)
};

}  // namespace Conf
