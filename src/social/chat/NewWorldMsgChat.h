// A line of the world chat.
#pragma once

#include "social/chat/NewMsgBase.h"

class Image;
class Label;

namespace protocol::s2c {
struct Scmd31001;
}  // namespace protocol::s2c

class NewWorldMsgChat : public NewMsgBase {
 public:
  Ref<Label> lblMessage;
  Ref<Image> ladderBg, ladderLv;

  void SetChatMessage(const std::shared_ptr<protocol::s2c::Scmd31001>& record);
  DESCRIBED(NewWorldMsgChat)
};
