// NewChatMessage does this now.
// A line of the world chat.
#pragma once

#include "unmade/social/chat/NewMsgBase.h"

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

  // Marks that the texts of older horns carry: the sender's level on the ladder, and how many
  // recruiting lines are left.
  struct Marked {
    std::string text;
    int number = 0;
  };
  static Marked withoutLevel(const std::string& text);
  static Marked withoutCount(std::string text);

 private:
  void ShowText(const protocol::s2c::Scmd31001& record, const std::string& text);
  DESCRIBED(NewWorldMsgChat)
};
