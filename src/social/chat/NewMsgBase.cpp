/*
 * Describes a base for message rows and three kinds of row derived from it. The base lists the
 * parts they have in common and the click handler, and each derived row adds its own label for the
 * text. The method bodies consist of the NOT_BUILT macro alone.
 */
#include "social/chat/NewMsgBase.h"

DESCRIBE(NewMsgBase, Component) {
  PARTS(lblPlayerName, lblEmpireName, lblTime, lblJob, empireIcon, sptBar, AvatarPanel);
  HANDLERS(OnClick);
}

void NewMsgBase::onFrame() { NOT_BUILT(); }

void NewMsgBase::OnClick() { NOT_BUILT(); }

void NewMsgBase::setPlayerInfo(const std::string& /*id*/, const std::string& /*name*/,
                               int /*job*/) {
  NOT_BUILT();
}

void NewMsgBase::SetEmpireInfo() { NOT_BUILT(); }

void NewMsgBase::UpdateTime() { NOT_BUILT(); }

void NewMsgBase::FadeIn() { NOT_BUILT(); }

void NewMsgBase::FadeOut() { NOT_BUILT(); }

void NewMsgBase::DestoryMessage() { NOT_BUILT(); }

void NewMsgBase::SetUIAlpha(float /*alpha*/) { NOT_BUILT(); }

void NewMsgBase::SetLadderIcons(Image* /*background*/, Image* /*levelIcon*/, int /*ladderLevel*/) {
  NOT_BUILT();
}

DESCRIBE(NewMsgchat, NewMsgBase) { PARTS(lblMessage); }

void NewMsgchat::SetChatMessage(const std::shared_ptr<protocol::s2c::Scmd11150>& /*record*/) {
  NOT_BUILT();
}

DESCRIBE(NewMsgNotify, NewMsgBase) { PARTS(lblMessage); }

void NewMsgNotify::SetNotifyMessage(const std::shared_ptr<protocol::s2c::Scmd11151>& /*record*/) {
  NOT_BUILT();
}

// The only one of the three that adds images for the ladder.
DESCRIBE(NewSystemMsgChat, NewMsgBase) { PARTS(lblMessage, ladderBg, ladderLv); }

// The two overloads differ only in the packet's class, so a caller must pass a typed pointer; a
// bare nullptr would be ambiguous.
void NewSystemMsgChat::SetChatMessage(const std::shared_ptr<protocol::s2c::Scmd31005>& /*record*/) {
  NOT_BUILT();
}

void NewSystemMsgChat::SetChatMessage(const std::shared_ptr<protocol::s2c::Scmd31007>& /*record*/) {
  NOT_BUILT();
}
