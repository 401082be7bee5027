/*
 * Describes two message rows, one for red packets and one for soldiers, both built on NewMsgBase.
 * Each lists a bar, a button and a label for thanks, and has one click handler of its own; the
 * method bodies consist of the NOT_BUILT macro alone.
 */
#include "social/chat/NewMsgSendSoldier.h"

// Has txtNum in addition to the parts that the soldier row lists.
DESCRIBE(NewMsgSendRedPacket, NewMsgBase) {
  PARTS(barStorage, btnDonate, lblThanks, txtNum);
  HANDLERS(OnGetRedPacketInfoClick);
}

void NewMsgSendRedPacket::SetRedPacketRequest(
    const std::shared_ptr<protocol::s2c::Scmd11154>& /*record*/) {
  NOT_BUILT();
}

void NewMsgSendRedPacket::UpdateRedPacketRequest(const std::string& /*id*/, int /*current*/,
                                                 int /*max*/) {
  NOT_BUILT();
}

void NewMsgSendRedPacket::OnGetRedPacketInfoClick() { NOT_BUILT(); }

DESCRIBE(NewMsgSendSoldier, NewMsgBase) {
  PARTS(barStorage, btnDonate, lblThanks);
  HANDLERS(OnClickSendSoldier);
}

void NewMsgSendSoldier::SetSoldierRequest(
    const std::shared_ptr<protocol::s2c::Scmd11152>& /*record*/) {
  NOT_BUILT();
}

void NewMsgSendSoldier::UpdateSoldierRequest(const std::string& /*id*/, int /*current*/,
                                             int /*max*/) {
  NOT_BUILT();
}

void NewMsgSendSoldier::UpdateSoldierCloseStatus() { NOT_BUILT(); }

void NewMsgSendSoldier::OnClickSendSoldier() { NOT_BUILT(); }
