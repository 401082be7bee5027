// NewChatMessage does this now.
// Lines with something to give or take: troops that somebody asks for, and a red packet.
#pragma once

#include "unmade/social/chat/NewMsgBase.h"

class Button;
class Label;
class Slider;

namespace protocol::s2c {
struct Scmd11152;
struct Scmd11154;
}  // namespace protocol::s2c

class NewMsgSendRedPacket : public NewMsgBase {
 public:
  Ref<Slider> barStorage;
  Ref<Button> btnDonate;
  Ref<Label> lblThanks, txtNum;

  void SetRedPacketRequest(const std::shared_ptr<protocol::s2c::Scmd11154>& record);
  void UpdateRedPacketRequest(const std::string& id, int current, int max);
  void UpdateSoldierCloseStatus() {}
  void OnGetRedPacketInfoClick();

 private:
  int localSendNum = 0, leftStorage = 0;
  DESCRIBED(NewMsgSendRedPacket)
};

class NewMsgSendSoldier : public NewMsgBase {
 public:
  Ref<Slider> barStorage;
  Ref<Button> btnDonate;
  Ref<Label> lblThanks;

  void SetSoldierRequest(const std::shared_ptr<protocol::s2c::Scmd11152>& record);
  void UpdateSoldierRequest(const std::string& id, int current, int max);
  void UpdateSoldierCloseStatus();
  void OnClickSendSoldier();

 private:
  int localSendNum = 0, leftStorage = 0;
  DESCRIBED(NewMsgSendSoldier)
};
