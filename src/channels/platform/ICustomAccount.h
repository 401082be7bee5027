// Accounts of our own: a phone number with a password, and codes that are sent to the phone. Each
// call reports once: 0 for success, -1 when an input is missing, else the backend's code.
#pragma once

#include "engine/lang/Delegate.h"

namespace QuvSP {

struct ICustomAccount {
  using ResultDlg = Delegate<void(int code)>;

  virtual ~ICustomAccount() = default;
  virtual void OnLogin(const std::string& user, const std::string& pass,
                       const ResultDlg& callback) = 0;
  virtual void OnSendRegisterCode(const std::string& user, const ResultDlg& callback) = 0;
  virtual void OnRegister(const std::string& user, const std::string& pass, const std::string& code,
                          const std::string& referee, const ResultDlg& callback) = 0;
  virtual void OnSendResetCode(const std::string& user, const ResultDlg& callback) = 0;
  virtual void OnReset(const std::string& user, const std::string& pass, const std::string& code,
                       const ResultDlg& callback) = 0;
  DESCRIBED(ICustomAccount)
};

// The account that this device remembers.
struct LocalUserData {
  int auto_ = 0;
  std::string user;  // the phone number
  std::string password;
  DESCRIBED(LocalUserData)
};

}  // namespace QuvSP
