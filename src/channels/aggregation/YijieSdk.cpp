/*
 * Carries calls to the two native sides and turns their JSON answers into maps and accounts. The
 * application's object is fetched once through the class given to InitSdk, so InitSdk has to run
 * before anything else here. Library calls go through CallLibrary, which asks that object for the
 * activity when none is set yet and puts it before the arguments.
 */
#include "channels/aggregation/YijieSdk.h"

#include "config/core/GameplayConfManager.h"
#include "core/json/RuntimeJSON.h"
#include "engine/device/NativeBridge.h"
#include "engine/web/Form.h"

std::string YijieSdk::GetChannelid() { return GetParamFromSdk("GetChannelId").text(); }

const std::string& YijieSdk::SdkProxy() {
  // The handle is kept once it is not empty, so a later InitSdk with another class does not
  // replace it.
  if (mSdkProxy.empty()) mSdkProxy = NativeBridge::call(mClass, "Instance").text();
  return mSdkProxy;
}

Value YijieSdk::GetParamFromSdk(const std::string& name, const ValueList& args) {
  return NativeBridge::call(SdkProxy(), name, args);
}

void YijieSdk::InitSdk(const std::string& pkName, const std::string& sdkName,
                       const std::string& atyName) {
  mClass = pkName + "." + sdkName;
  if (!atyName.empty()) mActivityImpName = atyName;
}

void YijieSdk::CallLibrary(const std::string& function, const ValueList& args) {
  if (mActivity.empty()) mActivity = GetParamFromSdk(mActivityImpName).text();
  ValueList all{mActivity};
  all.insert(all.end(), args.begin(), args.end());
  NativeBridge::call(mLibrary, function, all);
}

JsonMap YijieSdk::ReadAnswer(const std::string& text) {
  const JsonValue answer = VqJson::RuntimeJSON::jsonDecode(text);
  // Text that decodes to something other than a map becomes an empty map, so callers can read keys
  // without checking first.
  return answer.map() ? *answer.map() : JsonMap();
}

std::shared_ptr<SFOnlineUser> YijieSdk::ReadUser(const JsonValue& userinfo) {
  const JsonMap* const info = userinfo.map();
  const auto account = std::make_shared<SFOnlineUser>();
  // The id decides: if it does not parse, there is no account at all. The other fields are copied
  // without a check.
  if (!info || !text::parse(info->get("id").text(), account->id)) return nullptr;
  account->channelId = info->get("channelid").text();
  account->channelUserId = info->get("channeluserid").text();
  account->userName = info->get("username").text();
  account->token = info->get("token").text();
  account->productCode = info->get("productcode").text();
  return account;
}

void YijieSdk::AddLogin(Form& form, const SFOnlineUser& account) {
  form.add("sdk", account.channelId)
      .add("uin", ToUrlEncode(account.channelUserId))
      .add("sess", ToUrlEncode(account.token));
}

// Small bytes have one digit: the login check expects it so.
std::string YijieSdk::ToUrlEncode(const std::string& text) {
  std::string encoded;
  for (const unsigned char byte : text) {
    // The bound of 0x80 keeps letters outside ASCII encoded whatever the locale says. "A-"
    // followed by a line feed becomes "A%2d%a".
    const bool plain = byte < 0x80 && std::isalnum(byte);
    encoded += plain ? std::string(1, static_cast<char>(byte)) : fmt::format("%{:x}", byte);
  }
  return encoded;
}

bool YijieSdk::TakesOtherAccounts() {
  using Conf::GameplayConfManager;
  const auto rule = GameplayConfManager::Instance()->GetConfig<GameplayConfManager::BaiduData>();
  // Without a rule in the configuration the answer is no.
  return rule && rule->MultiAccount();
}
