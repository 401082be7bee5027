// The store Ccoo, which logs in with the id of the device.
#pragma once

#include "channels/older_stores/OldStoreProxy.h"
#include "channels/platform/IPlatform.h"

class CcooProxy : public OldStoreProxy, public QuvSP::PlatformInstance<CcooProxy> {
 public:
  void Init(const Action& callback);
  void Login();  // a second later
  int pay(const std::string& productId, const std::string& productName, double originalPrice,
          double price, const std::string& uid, int siteId);

 private:
  Routine LoginResult(float delay);

  Action mInitDlg;
  DESCRIBED(CcooProxy)
};
