// Payments through the phone bill, for packages that the carrier has a code for, and else through
// an online wallet.
#pragma once

#include "channels/older_stores/OldStoreProxy.h"
#include "engine/store/DataAsset.h"
#include "game/objects/QELObjectID.h"

struct MMIapCodeAssets : DataAsset {
  struct MmIdMatcher {
    QELObjectID itemId = ID_None;
    std::string mmPayId;  // the carrier's code
    DESCRIBED(MmIdMatcher)
  };

  std::vector<MmIdMatcher> m_MmIdMatcher;

  static Ref<MMIapCodeAssets> Instance();  // data of the build, which may have none
  // None without a row.
  static std::optional<std::string> GetMmPayId(const std::string& name);  // of a QELObjectID
  std::optional<std::string> GetMmPayId(QELObjectID id) const;
  DESCRIBED(MMIapCodeAssets)
};

class MMProxy : public OldStoreProxy {
 public:
  static MMProxy* instance() { return TheStore<MMProxy>("MMProxy"); }

  void payByMm(const std::string& goodsId, const std::string& goodsInfo, double amount,
               double paid_amount, const std::string& uid, const std::string& payCode);
  void startRealMMPay(const std::string& userData, const std::string& payCode);
  int payByAli(const std::string& productId, const std::string& productName, double originalPrice,
               double price, const std::string& uid, int siteId);
  DESCRIBED(MMProxy)
};
