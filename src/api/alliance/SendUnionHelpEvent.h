// Messages to members of an alliance, and to those who might become some.
#pragma once

#include "net/requests/ZVSnsEvent.h"

// With its underlying type given, the enum can be passed by value and cast to int without its list
// of members.
enum class SendHornEvent_HornType : int;
namespace QelTut {
// Enough for the shared_ptr in ServerData; code that looks into the item needs the full type.
struct HelpItemData;
}

class SendUnionMailEvent : public ZVSnsEvent {
 public:
  void setData(const std::string& targetID);
  bool getData();

 private:
  static constexpr const char* api_name = "message.sendUnionMessage";
  DESCRIBED(SendUnionMailEvent)
};

// Helps with a construction that a chat message asks for.
class SendUnionHelpEvent : public ZVSnsEvent {
 public:
  // SetMessageId() sets this together with the value to send; assigning it directly leaves the
  // request as it was.
  std::string MessageId;

  void SetMessageId(const std::string& mid);

 private:
  static constexpr const char* api_name = "union.helpAccConstruction";
  DESCRIBED(SendUnionHelpEvent)
};

class SendRequestUnionHelpEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    int code = 0;
    std::string msg;
    std::shared_ptr<QelTut::HelpItemData> item;
    DESCRIBED(ServerData)
  };

  void SetBuildingId(int bid);
  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "boardcast.broadcastHelpRequestV2";
  DESCRIBED(SendRequestUnionHelpEvent)
};

class SendRecruitEvent : public ZVSnsEvent {
 public:
  struct Data {
    int code = 0;
    DESCRIBED(Data)
  };

  // The type is sent as its integer value. The request also has a color_id, for which there is no
  // parameter: it is 0 each time.
  void SetRequestData(SendHornEvent_HornType type, const std::string& message);
  std::shared_ptr<Data> GetData();

 private:
  static constexpr const char* api_name = "boardcast.boardcastUnionInvite";
  DESCRIBED(SendRecruitEvent)
};
