/*
 * Describes the events for sending and for removing castle soldiers. Both answer with
 * EWarSendSoldierEvent::SoldierData, so a change to its fields affects both.
 */
#include "alliance/EWarSendSoldierEvent.h"

DESCRIBE(EWarSendSoldierEvent::SoldierData) { FIELDS(code, uid, castle_soldiers); }

DESCRIBE(EWarSendSoldierEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EWarSendSoldierEvent::SetSoldierArgs(const std::string& /*tgtUid*/,
                                          const std::shared_ptr<JsonMap>& /*army*/, int /*aid*/) {
  NOT_BUILT();
}

const std::shared_ptr<EWarSendSoldierEvent::SoldierData>& EWarSendSoldierEvent::Data() {
  NOT_BUILT();
}

void EWarSendSoldierEvent::OnReceived() { NOT_BUILT(); }

DESCRIBE(EWarRemoveSoldierEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EWarRemoveSoldierEvent::SetSoldierArgs(const std::shared_ptr<JsonMap>& /*army*/) {
  NOT_BUILT();
}

// Returns the shared pointer by value, unlike the send event, whose Data hands back a const
// reference.
std::shared_ptr<EWarSendSoldierEvent::SoldierData> EWarRemoveSoldierEvent::Data() { NOT_BUILT(); }
