#include "boot/accounts/SocialLoginEvent.h"

#include "boot/start/ServerConfig.h"
#include "core/json/JsonDataReflector.h"

namespace QuvSP {

static std::shared_ptr<SocialLoginEvent::ServerData> Read(const std::shared_ptr<JsonMap>& reply) {
  return VqJson::JsonDataReflector::Instance()
      ->getCustomObjectFromJsonData<SocialLoginEvent::ServerData>(reply);
}

DESCRIBE(SocialLoginEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SocialLoginEvent::SetJsonData(const std::string& mobile, const std::string& password) {
  addJsonData("mobile", mobile);
  addJsonData("password", password);
  addJsonData("site_id", ServerConfig::IntSiteID());
}

std::shared_ptr<SocialLoginEvent::ServerData> SocialLoginEvent::Data() { return Read(RecvData()); }

DESCRIBE(SocialLoginEvent::ServerData) { FIELDS(code, device_id, msg); }

DESCRIBE(SocialRequestRegisterCodeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SocialRequestRegisterCodeEvent::SetData(const std::string& mobile) {
  addJsonData("mobile", mobile);
  addJsonData("site_id", ServerConfig::IntSiteID());
}

std::shared_ptr<SocialLoginEvent::ServerData> SocialRequestRegisterCodeEvent::Data() {
  return Read(RecvData());
}

DESCRIBE(SocialRegisterEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SocialRegisterEvent::SetData(const std::string& mobile, const std::string& password,
                                  const std::string& code, const std::string& referee) {
  addJsonData("mobile", mobile);
  addJsonData("password", password);
  addJsonData("code", code);
  addJsonData("referee", referee);
  addJsonData("site_id", ServerConfig::IntSiteID());
}

std::shared_ptr<SocialLoginEvent::ServerData> SocialRegisterEvent::Data() {
  return Read(RecvData());
}

DESCRIBE(SocialRequestResetCodeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SocialRequestResetCodeEvent::SetData(const std::string& mobile) {
  addJsonData("mobile", mobile);
  addJsonData("site_id", ServerConfig::IntSiteID());
}

std::shared_ptr<SocialLoginEvent::ServerData> SocialRequestResetCodeEvent::Data() {
  return Read(RecvData());
}

DESCRIBE(SocialResetEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SocialResetEvent::SetData(const std::string& mobile, const std::string& password,
                               const std::string& code) {
  addJsonData("mobile", mobile);
  addJsonData("password", password);
  addJsonData("code", code);
  addJsonData("site_id", ServerConfig::IntSiteID());
}

std::shared_ptr<SocialLoginEvent::ServerData> SocialResetEvent::Data() { return Read(RecvData()); }

}  // namespace QuvSP
