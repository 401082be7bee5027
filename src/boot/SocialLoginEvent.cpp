/*
 * Describes five account events: a login, and two pairs in which one event requests a code and the
 * other passes a code on, for registering and for resetting the password. They have different
 * setters but give back the same ServerData type, so a caller can handle the replies alike.
 */
#include "boot/SocialLoginEvent.h"

namespace QuvSP {

DESCRIBE(SocialLoginEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SocialLoginEvent::SetJsonData(const std::string& /*mobile*/, const std::string& /*password*/) {
  NOT_BUILT();
}

// The reply comes as a shared pointer, so it can be kept after the event is gone.
std::shared_ptr<SocialLoginEvent::ServerData> SocialLoginEvent::Data() { NOT_BUILT(); }

DESCRIBE(SocialLoginEvent::ServerData) { FIELDS(code, device_id, msg); }

DESCRIBE(SocialRequestRegisterCodeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Asks with the mobile number alone; the code itself is an argument of
// SocialRegisterEvent::SetData.
void SocialRequestRegisterCodeEvent::SetData(const std::string& /*mobile*/) { NOT_BUILT(); }

std::shared_ptr<SocialLoginEvent::ServerData> SocialRequestRegisterCodeEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(SocialRegisterEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Four strings in a row: mobile, password, code, referee. The compiler cannot notice a wrong
// order.
void SocialRegisterEvent::SetData(const std::string& /*mobile*/, const std::string& /*password*/,
                                  const std::string& /*code*/, const std::string& /*referee*/) {
  NOT_BUILT();
}

std::shared_ptr<SocialLoginEvent::ServerData> SocialRegisterEvent::Data() { NOT_BUILT(); }

DESCRIBE(SocialRequestResetCodeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SocialRequestResetCodeEvent::SetData(const std::string& /*mobile*/) { NOT_BUILT(); }

std::shared_ptr<SocialLoginEvent::ServerData> SocialRequestResetCodeEvent::Data() { NOT_BUILT(); }

DESCRIBE(SocialResetEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The same first three arguments as for registering, without the referee.
void SocialResetEvent::SetData(const std::string& /*mobile*/, const std::string& /*password*/,
                               const std::string& /*code*/) {
  NOT_BUILT();
}

std::shared_ptr<SocialLoginEvent::ServerData> SocialResetEvent::Data() { NOT_BUILT(); }

}  // namespace QuvSP
