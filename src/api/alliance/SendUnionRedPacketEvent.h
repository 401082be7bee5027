// Gives a red packet to the alliance, or to one player.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace Inv {
struct Item;
}

struct SendUnionRedPacketEvent_SRedPacketData {
  std::string guid;
  int num = 0;    // that go into the packet
  int stack = 0;  // that the player has

  const std::shared_ptr<Inv::Item>& Item() const { return mItem; }
  void Item(const std::shared_ptr<Inv::Item>& item) { mItem = item; }

 private:
  std::shared_ptr<Inv::Item> mItem;
  DESCRIBED(SendUnionRedPacketEvent_SRedPacketData)
};

struct SendUnionRedPacketEvent_SPeopleData {
  int brack_num = 0;    // shares
  int brack_total = 0;  // most shares
  DESCRIBED(SendUnionRedPacketEvent_SPeopleData)
};

struct SendUnionRedPacketEvent_RedPacketSendData {
  std::string desc;
  std::string target_uid;  // of a packet for one player
  std::vector<SendUnionRedPacketEvent_SRedPacketData> items;
  SendUnionRedPacketEvent_SPeopleData people;
  DESCRIBED(SendUnionRedPacketEvent_RedPacketSendData)
};

// Both drop the entries without a number from the given list.
class SendUnionRedPacketEvent : public ZVSnsEvent {
 public:
  using RedPacketSendData = SendUnionRedPacketEvent_RedPacketSendData;
  using SPeopleData = SendUnionRedPacketEvent_SPeopleData;
  using SRedPacketData = SendUnionRedPacketEvent_SRedPacketData;

  struct RedPacketRecvData {
    int code = 0;
    std::vector<std::shared_ptr<Inv::Item>> items;  // as the bag has them now
    DESCRIBED(RedPacketRecvData)
  };

  void SetData(RedPacketSendData& data);
  std::shared_ptr<RedPacketRecvData> Data();

 private:
  static constexpr const char* api_name = "redpack.sendUnionPack";
  DESCRIBED(SendUnionRedPacketEvent)
};

class SendPersonalRedPacketEvent : public ZVSnsEvent {
 public:
  void SetData(SendUnionRedPacketEvent::RedPacketSendData& data);
  std::shared_ptr<SendUnionRedPacketEvent::RedPacketRecvData> Data();
  std::string GetErrorString(int code) const;

 private:
  static constexpr const char* api_name = "redpack.sendPersonalPack";
  DESCRIBED(SendPersonalRedPacketEvent)
};
