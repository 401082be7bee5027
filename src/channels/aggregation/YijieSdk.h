// The channel-aggregation SDK as its newer and older adapters use it: a native library, whose
// functions take the activity first, and an object of the application that knows the store. Both
// send their answers, JSON texts, to the adapter's node.
#pragma once

#include "channels/aggregation/SFOnlineUser.h"
#include "core/json/JsonValue.h"

class Form;

class YijieSdk {
 public:
  virtual ~YijieSdk() = default;

  virtual std::string GetChannelid();  // a YiJieChannelId
  const std::string& SdkProxy();       // the object: a target of the NativeBridge
  Value GetParamFromSdk(const std::string& name, const ValueList& args = {});
  // The object's class, and its function that gives the activity.
  void InitSdk(const std::string& pkName, const std::string& sdkName,
               const std::string& atyName = "");

  static std::string ToUrlEncode(const std::string& text);

 protected:
  void CallLibrary(const std::string& function, const ValueList& args);
  static JsonMap ReadAnswer(const std::string& text);  // empty when it is none
  // None without a valid account.
  static std::shared_ptr<SFOnlineUser> ReadUser(const JsonValue& userinfo);
  // For our login check. The token goes nowhere else, not even into the log.
  static void AddLogin(Form& form, const SFOnlineUser& account);
  static bool TakesOtherAccounts();  // the game need not be closed for them

  std::string mLibrary = "rovuvOnlineCorvuHelper";
  std::string mActivity;               // its target; empty: the object knows it
  std::shared_ptr<SFOnlineUser> user;  // of the last successful login
  bool bLogined = false;
  int loginRetryTimes = 0;

 private:
  std::string mClass, mSdkProxy;
  std::string mActivityImpName = "RunActivity";
};
