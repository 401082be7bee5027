#include "boot/SocialLoginEvent.h"

namespace QuvSP {

DESCRIBE(SocialLoginEvent, ZVSnsEvent) {}

DESCRIBE(SocialLoginEvent::ServerData) {}

DESCRIBE(SocialRegisterEvent, ZVSnsEvent) {}

DESCRIBE(SocialRequestRegisterCodeEvent, ZVSnsEvent) {}

DESCRIBE(SocialRequestResetCodeEvent, ZVSnsEvent) {}

DESCRIBE(SocialResetEvent, ZVSnsEvent) {}

}  // namespace QuvSP
