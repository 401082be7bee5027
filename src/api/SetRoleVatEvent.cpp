/*
 * Describes SetRoleVatEvent. Its sReceived is a static, so it is shared between requests and not
 * tied to a single one.
 */
#include "api/SetRoleVatEvent.h"

DESCRIBE(SetRoleVatEvent, ZVSnsEvent) {
  STATICS(sReceived);
  CONSTANTS(api_name);
}

bool SetRoleVatEvent::setData(bool /*isPlayer*/) { NOT_BUILT(); }

bool SetRoleVatEvent::SetSetRoleVat(JsonMap& /*map*/, bool /*isPlayer*/) { NOT_BUILT(); }

std::shared_ptr<JsonMap> SetRoleVatEvent::NewSetRoleVat(bool /*isPlayer*/) { NOT_BUILT(); }

void SetRoleVatEvent::encode() { NOT_BUILT(); }

void SetRoleVatEvent::decode() { NOT_BUILT(); }
