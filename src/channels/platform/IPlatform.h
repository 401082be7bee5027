// The distribution channel of this build: a store, the SDK of a publisher, a payment page, or none
// at all. The game never talks to a channel directly, it asks IPlatform::Current() to log in, to
// pay or to tell its channel id. PlatformFactory picks the adapter for the running site and
// channel.
//
// A purchase always goes through an order: QuvStartSdkPay posts it to the order service, whose
// reply goes to QuvPay, and that hands the payment to the channel.
#pragma once

#include "channels/payment/PayData.h"
#include "core/files/FileDownloadManager.h"
#include "engine/object/Component.h"
#include "ui/windows/UISingletonManager.h"

class Form;
struct ObjectData;

namespace QuvSP {

class GetPurchaseInfoEvent;

class IPlatform : public Component, public ZVTools::IFileDownload {
 public:
  // The order service's reply when it is enciphered; both texts are Base64.
  struct AesData {
    std::string token;  // the initialisation vector of `data`
    std::string data;
    int code = 0;  // 0: `data` holds the reply
    DESCRIBED(AesData)
  };
  using OrderForm = Dictionary<std::string, std::string>;

  static Ref<IPlatform> Current();  // may be none

  virtual PaySolutionList PaySolutions() { return mSolutions; }
  virtual std::vector<std::string> listPayNames() const { return {}; }
  virtual void QuvInit(const Action& dlg);
  virtual void QuvLogin();
  virtual bool QuvPay(const std::string& orderId, const std::string& package_id,
                      const std::string& productId, const std::string& productName,
                      double productOrignalPrice, double productPrice, const std::string& uid,
                      const std::string& desc);
  virtual void QuvStartSdkPay(const std::string& package_id, const std::string& productId,
                              const std::string& productName, double productOrignalPrice,
                              double productPrice, const std::string& uid);
  virtual std::shared_ptr<Form> NewOrderForm(const std::string& orderId,
                                             const std::string& package_id,
                                             const std::string& product_id, double amount,
                                             double paid_amount, const std::string& uid);
  // Adds what the channel wants to know, or replaces it.
  virtual void SetFormCustomParameter(OrderForm& /*form*/) {}
  virtual void OnCreateOrderFailed() {}
  void OnFileDownloadFinished(const std::string& fName, const std::optional<std::string>& text,
                              const std::optional<std::string>& bts, const Value& args) override;
  virtual std::string ChannelId() { return "pc"; }
  virtual void SetPurchaseCustomParams(GetPurchaseInfoEvent& /*request*/) {}
  virtual void ShowPrivacyPolicy() {}

  // The way to pay that the player chose last.
  const std::shared_ptr<PayData>& PayMode() const { return mPayMode; }
  void PayMode(const std::shared_ptr<PayData>& mode) { mPayMode = mode; }
  // Makes it the current one, without its initialisation.
  void SetUp();
  // The backend makes the order. A building is part of the purchase, or none.
  void QuvStartSdkPayV2(const std::string& award_id, const std::shared_ptr<ObjectData>& data);

 protected:
  // Logs in with the id of this device after so many seconds.
  Routine LoginResult(float delay);
  // The order for stores whose order service answers "ok" and nothing else.
  Routine processPay(std::string package_id, std::string productId, std::string productName,
                     double productOrignalPrice, double productPrice, std::string uid);

  std::shared_ptr<PayData> mPayMode;
  PaySolutionList mSolutions;
  Action mInitDlg;
  Delegate<void(const std::string& url, const std::string& text)> mDownloadDlg;  // after each order
  int mRetryTimes = ZVTools::FileDownloadManager::sDefaultRetryTimes;  // of an order; 0: no limit
  Action mOrderDlg;
  DESCRIBED(IPlatform)
};

// Gives an adapter class its one instance, which lives for the whole run.
template <class T>
struct PlatformInstance {
  static T* Instance() { return UISingletonManager::Instance()->Singleton<T>(); }
  // Whether there can be one: the holder of all singletons is there.
  static bool IsCreated() { return UISingletonManager::IsCreated(); }
};

// Adapters with a fixed list of ways to pay.
class VQPlatform : public IPlatform {
 public:
  DESCRIBED(VQPlatform)
};

}  // namespace QuvSP
