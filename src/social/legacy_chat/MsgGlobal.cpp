#include "social/legacy_chat/MsgGlobal.h"

DESCRIBE(MsgGlobal, Component) {
  PARTS(lblLv, lblVip, lblName, lblEmpire, lblMessage, lblTime, sprEmpire, headSplitLine);
  HANDLERS(OnClick, OnDrag);
}

void MsgGlobal::onFrame() { NOT_BUILT(); }

void MsgGlobal::setGlobalMessage(const std::shared_ptr<protocol::s2c::Scmd31001>& /*broadcast*/) {
  NOT_BUILT();
}

void MsgGlobal::OnClick() { NOT_BUILT(); }

void MsgGlobal::OnDrag(Vec2 /*delta*/) { NOT_BUILT(); }

DESCRIBE(MsgColorful, MsgGlobal) { PARTS(mColorful); }

float MsgColorful::calculateHeight() { NOT_BUILT(); }

DESCRIBE(MsgCommon, MsgGlobal) {}

float MsgCommon::calculateHeight() { NOT_BUILT(); }

DESCRIBE(MsgDynamic, MsgGlobal) {}

float MsgDynamic::calculateHeight() { NOT_BUILT(); }

DESCRIBE(MsgEmpire, MsgGlobal) { PARTS(btnJoin, extraHigh, evtOnJoinClick); }

float MsgEmpire::calculateHeight() { NOT_BUILT(); }

void MsgEmpire::onJoinClick() { NOT_BUILT(); }
