/*
 * Names the label and the two ladder images as parts of a world chat line.
 */
#include "social/chat/NewWorldMsgChat.h"

DESCRIBE(NewWorldMsgChat, NewMsgBase) { PARTS(lblMessage, ladderBg, ladderLv); }

void NewWorldMsgChat::SetChatMessage(const std::shared_ptr<protocol::s2c::Scmd31001>& /*record*/) {
  NOT_BUILT();
}
