// The adapter of channels without an SDK of their own: the player chooses a way to pay from the
// table "cnf_iap" and pays on a web page. Most of these channels differ in nothing but their site
// id.
#pragma once

#include "channels/platform/IPlatform.h"

namespace QuvSP {

class IUnknowAdapter : public IPlatform {
 public:
  struct IUnknowInfo : PayDescInfo {
    DESCRIBED(IUnknowInfo)
  };

 protected:
  std::shared_ptr<IUnknowInfo> mLastInfo;  // until the player has chosen how to pay
  DESCRIBED(IUnknowAdapter)
};

class AUnknowPlatform : public IUnknowAdapter {
 public:
  PaySolutionList PaySolutions() override;
  void QuvInit(const Action& dlg) override;
  void QuvLogin() override {}
  bool QuvPay(const std::string& orderId, const std::string& package_id,
              const std::string& productId, const std::string& productName,
              double productOrignalPrice, double productPrice, const std::string& uid,
              const std::string& desc) override;
  void QuvStartSdkPay(const std::string& package_id, const std::string& productId,
                      const std::string& productName, double productOrignalPrice,
                      double productPrice, const std::string& uid) override;
  void SetFormCustomParameter(OrderForm& form) override;
  DESCRIBED(AUnknowPlatform)
};

// Channels on Android that pay through the application's own activity: with Alipay, or with WeChat.
class AndroidActivityPlatform : public AUnknowPlatform {
 public:
  bool QuvPay(const std::string& orderId, const std::string& package_id,
              const std::string& productId, const std::string& productName,
              double productOrignalPrice, double productPrice, const std::string& uid,
              const std::string& desc) override;
  DESCRIBED(AndroidActivityPlatform)
};

// Of builds that belong to no channel.
class DevelopProxy : public AUnknowPlatform, public PlatformInstance<DevelopProxy> {
 public:
  static constexpr int SiteId = 255;
  void QuvInit(const Action& dlg) override;
  void ShowPrivacyPolicy() override;
  DESCRIBED(DevelopProxy)
};

class IosPayProxy : public AUnknowPlatform, public PlatformInstance<IosPayProxy> {
 public:
  static constexpr int SiteId = 21;
  DESCRIBED(IosPayProxy)
};

class IosOstaroProxy : public AUnknowPlatform, public PlatformInstance<IosOstaroProxy> {
 public:
  static constexpr int SiteId = 22;
  DESCRIBED(IosOstaroProxy)
};

class IosKeku01Proxy : public AUnknowPlatform, public PlatformInstance<IosKeku01Proxy> {
 public:
  static constexpr int SiteId = 31;
  DESCRIBED(IosKeku01Proxy)
};

class IosQiyouProxy : public AUnknowPlatform, public PlatformInstance<IosQiyouProxy> {
 public:
  static constexpr int SiteId = 51;
  DESCRIBED(IosQiyouProxy)
};

class IosQiyou02Proxy : public AUnknowPlatform, public PlatformInstance<IosQiyou02Proxy> {
 public:
  static constexpr int SiteId = 52;
  DESCRIBED(IosQiyou02Proxy)
};

class IosQiyou03Proxy : public AUnknowPlatform, public PlatformInstance<IosQiyou03Proxy> {
 public:
  static constexpr int SiteId = 53;
  DESCRIBED(IosQiyou03Proxy)
};

class IosQiyou04Proxy : public AUnknowPlatform, public PlatformInstance<IosQiyou04Proxy> {
 public:
  static constexpr int SiteId = 54;
  DESCRIBED(IosQiyou04Proxy)
};

class IosQiyou05Proxy : public AUnknowPlatform, public PlatformInstance<IosQiyou05Proxy> {
 public:
  static constexpr int SiteId = 55;
  DESCRIBED(IosQiyou05Proxy)
};

class IosYzcooProxy : public AUnknowPlatform, public PlatformInstance<IosYzcooProxy> {
 public:
  static constexpr int SiteId = 3001;
  DESCRIBED(IosYzcooProxy)
};

class IosYzcoo02Proxy : public AUnknowPlatform, public PlatformInstance<IosYzcoo02Proxy> {
 public:
  static constexpr int SiteId = 3002;
  DESCRIBED(IosYzcoo02Proxy)
};

}  // namespace QuvSP
