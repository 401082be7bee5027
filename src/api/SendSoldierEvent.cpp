/*
 * Describes two soldier events. SendSoldierEvent has a field, SoldierID, besides its constant,
 * while the request event lists only api_name.
 */
#include "api/SendSoldierEvent.h"

DESCRIBE(SendSoliderRequestEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendSoliderRequestEvent::SetRequestData(int /*curr*/, int /*max*/) { NOT_BUILT(); }

DESCRIBE(SendSoldierEvent, ZVSnsEvent) {
  FIELDS(SoldierID);
  // Belongs to the class, so its value is shared between SendSoldierEvent objects and outlives
  // them.
  STATICS(sOverHintCount);
  CONSTANTS(api_name);
}

void SendSoldierEvent::setData(const std::string& /*messageID*/, const std::string& /*targetID*/,
                               QELObjectID /*soldierID*/) {
  NOT_BUILT();
}

bool SendSoldierEvent::getData() { NOT_BUILT(); }

std::string SendSoldierEvent::GetMessageID() { NOT_BUILT(); }
