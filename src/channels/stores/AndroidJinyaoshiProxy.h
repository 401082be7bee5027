// A channel with accounts of our own. JinyaoshiAccountView is its screen; the last account is kept
// in the device's SecretStore until the player quits the game.
#pragma once

#include "channels/platform/AUnknowPlatform.h"
#include "channels/platform/ICustomAccount.h"

namespace QuvSP {

class AndroidJinyaoshiProxy : public AndroidActivityPlatform,
                              public PlatformInstance<AndroidJinyaoshiProxy>,
                              public ICustomAccount {
 public:
  static constexpr int SiteId = 4001;

  void QuvLogin() override;
  void QuvLogout();  // forgets the account
  const std::string& AccountId() const {
    return mAccountId;
  }  // in the game, from the login's reply
  void AccountId(const std::string& id) { mAccountId = id; }

  void OnLogin(const std::string& user, const std::string& pass,
               const ResultDlg& callback) override;
  void OnSendRegisterCode(const std::string& user, const ResultDlg& callback) override;
  void OnRegister(const std::string& user, const std::string& pass, const std::string& code,
                  const std::string& referee, const ResultDlg& callback) override;
  void OnSendResetCode(const std::string& user, const ResultDlg& callback) override;
  void OnReset(const std::string& user, const std::string& pass, const std::string& code,
               const ResultDlg& callback) override;

 private:
  static constexpr const char* cAccountKey = "jinyaoshikeys";

  std::string mAccountId;
  std::shared_ptr<LocalUserData> mData;
  DESCRIBED(AndroidJinyaoshiProxy)
};

}  // namespace QuvSP
