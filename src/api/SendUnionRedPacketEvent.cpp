/*
 * Describes the union and the personal red packet event, which share their records:
 * RedPacketSendData is what both take and RedPacketRecvData what both give back. A change to
 * either record therefore affects both kinds of packet.
 */
#include "api/SendUnionRedPacketEvent.h"

DESCRIBE(SendUnionRedPacketEvent::SRedPacketData) { FIELDS(guid, num, stack); }

DESCRIBE(SendUnionRedPacketEvent::SPeopleData) { FIELDS(brack_num, brack_total); }

DESCRIBE(SendUnionRedPacketEvent::RedPacketSendData) { FIELDS(desc, target_uid, items, people); }

DESCRIBE(SendUnionRedPacketEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The reference is not const, so the caller needs a named object; a temporary won't compile.
void SendUnionRedPacketEvent::SetData(RedPacketSendData& /*data*/) { NOT_BUILT(); }

std::shared_ptr<SendUnionRedPacketEvent::RedPacketRecvData> SendUnionRedPacketEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(SendUnionRedPacketEvent::RedPacketRecvData) { FIELDS(code, items); }

DESCRIBE(SendPersonalRedPacketEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPersonalRedPacketEvent::SetData(SendUnionRedPacketEvent::RedPacketSendData& /*data*/) {
  NOT_BUILT();
}

std::shared_ptr<SendUnionRedPacketEvent::RedPacketRecvData> SendPersonalRedPacketEvent::Data() {
  NOT_BUILT();
}

std::string SendPersonalRedPacketEvent::GetErrorString(int /*code*/) const { NOT_BUILT(); }
