#include "social/legacy_chat/MsgBase.h"

DESCRIBE(MsgBase, Component) {
  PARTS(lblName, lblTime, lblLv, lblJob, sptBar, height, MessageID, PlayerID, Name, Job, TimeStamp);
  HANDLERS(OnClick);
}

void MsgBase::onFrame() { NOT_BUILT(); }

void MsgBase::SetJob(int /*job*/) { NOT_BUILT(); }

void MsgBase::UpdateTime() { NOT_BUILT(); }

void MsgBase::OnClick() { NOT_BUILT(); }

DESCRIBE(MsgChat, MsgBase) { PARTS(lblMessage); }

void MsgChat::SetChatMessage(const std::string& /*text*/, const std::string& /*playerId*/,
                             const std::string& /*name*/, const std::string& /*messageId*/,
                             int /*sendTime*/, int /*exp*/) {
  NOT_BUILT();
}

DESCRIBE(MsgNotify, MsgBase) { PARTS(lblMessage); }

void MsgNotify::SetNotifyMessage(int /*opType*/, const std::string& /*targetId*/,
                                 const std::string& /*targetName*/,
                                 const std::string& /*messageId*/, int /*sendTime*/,
                                 const std::string& /*opName*/, int /*exp*/) {
  NOT_BUILT();
}

DESCRIBE(MsgSendSoldier, MsgBase) {
  PARTS(barStorage, btnDonate, lblThanks);
  HANDLERS(OnClickSendSoldier);
}

void MsgSendSoldier::SetSoldierRequest(const std::string& /*playerId*/, const std::string& /*name*/,
                                       int /*current*/, int /*max*/,
                                       const std::string& /*messageId*/, int /*sendTime*/,
                                       int /*exp*/) {
  NOT_BUILT();
}

void MsgSendSoldier::UpdateSoldierRequest(int /*current*/, int /*max*/) { NOT_BUILT(); }

void MsgSendSoldier::UpdateSoldierCloseStatus() { NOT_BUILT(); }

void MsgSendSoldier::OnClickSendSoldier() { NOT_BUILT(); }
