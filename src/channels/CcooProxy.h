// The store Ccoo, which logs in with the id of the device.
#pragma once

#include "channels/OldStoreProxy.h"

class CcooProxy : public OldStoreProxy {
 public:
  static Ref<CcooProxy> Instance();
  static bool IsCreated();  // whether there can be one: the holder of all singletons is there

  void Init(const Action& callback);
  void Login();
  int pay(const std::string& productId, const std::string& productName, double originalPrice,
          double price, const std::string& uid, int siteId);

 private:
  Routine LoginResult(float delay);

  Action mInitDlg;
  DESCRIBED(CcooProxy)
};
