// What was said in the chat before, and a line for the alliance's channel.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace protocol::s2c {
// Enough for the shared pointers in the record; the full type is needed only where a message is
// read.
struct Scmd30010_NewGeneralMessage;
}

class GetGuildMsgRecordEvent : public ZVSnsEvent {
 public:
  // Shared by the three history events, so code that shows messages need not know which channel
  // they came from.
  struct NewMsgRecordData {
    int code = 0;
    std::vector<std::shared_ptr<protocol::s2c::Scmd30010_NewGeneralMessage>> message_list;
    DESCRIBED(NewMsgRecordData)
  };

  // Returns a reference to the event's own pointer. Copy the pointer if it has to outlive the
  // event.
  const std::shared_ptr<NewMsgRecordData>& Data();
  // Static and public because the world and invitation events call it with their own replies.
  static std::shared_ptr<NewMsgRecordData> GetNewMsgData(const std::shared_ptr<JsonMap>& map);

 private:
  static constexpr const char* api_name = "boardcast.getUnionMessages";

  // Null until Data() is first called, then kept for the life of the event.
  std::shared_ptr<NewMsgRecordData> mData;
  DESCRIBED(GetGuildMsgRecordEvent)
};

class GetWorldMsgRecordEvent : public ZVSnsEvent {
 public:
  const std::shared_ptr<GetGuildMsgRecordEvent::NewMsgRecordData>& Data();

 private:
  static constexpr const char* api_name = "boardcast.getWorldMessages";

  std::shared_ptr<GetGuildMsgRecordEvent::NewMsgRecordData> mData;
  DESCRIBED(GetWorldMsgRecordEvent)
};

class GetInviteMsgRecordEvent : public ZVSnsEvent {
 public:
  const std::shared_ptr<GetGuildMsgRecordEvent::NewMsgRecordData>& Data();

 private:
  static constexpr const char* api_name = "boardcast.getInviteMessages";

  std::shared_ptr<GetGuildMsgRecordEvent::NewMsgRecordData> mData;
  DESCRIBED(GetInviteMsgRecordEvent)
};

class SendGuildMsgEvent : public ZVSnsEvent {
 public:
  // Takes the text alone; the channel is settled by the api_name.
  void SetRequestData(const std::string& message);

 private:
  static constexpr const char* api_name = "boardcast.broadcastUnionMessage";
  DESCRIBED(SendGuildMsgEvent)
};
