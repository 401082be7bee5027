// Horns: messages that everybody sees. Each takes an item, called bugle by the server, or one of
// the free ones.
#pragma once

#include "net/requests/ZVSnsEvent.h"

enum QELBugleID : int;
namespace Inv {
struct Item;
}

enum class SendHornEvent_HornType : int {
  askHorn = 0,
  invite = 1,
  provokeP = 2,
  provokeG = 3,
  worldHorn = 4,
  RecruitInvite = 101,
  RecruitAsk = 102
};

struct SendHornEvent_HornData {
  int code = 0;
  std::shared_ptr<Inv::Item> item;  // the horn, as the bag has it now
  int free_bugle = -1;              // left
  std::string msg;
  DESCRIBED(SendHornEvent_HornData)
};

class SendHornEvent : public ZVSnsEvent {
 public:
  using HornType = SendHornEvent_HornType;
  using HornData = SendHornEvent_HornData;

  // A free horn has no item.
  void SetRequestData(HornType type, const std::optional<std::string>& itemGuid,
                      const std::string& message);
  std::shared_ptr<HornData> Data();

 private:
  static constexpr const char* api_name = "boardcast.boardcastV2";
  DESCRIBED(SendHornEvent)
};

class GetBugleInfoEvent : public ZVSnsEvent {
 public:
  struct BugleRef {
    std::string item_code;
    int num = 0;
    DESCRIBED(BugleRef)
  };
  struct BugleInfo {
    std::vector<BugleRef> data;
    int code = 0;
    DESCRIBED(BugleInfo)
  };

  const std::shared_ptr<BugleInfo>& BugleData();
  int getBuglesByType(int srcNum, QELBugleID bID);  // srcNum when the reply does not say

  void encode() override;

 private:
  static constexpr const char* api_name = "shop.getItemsByType";
  static constexpr const char* item_type_name = "item_type";
  static constexpr int bugle_type = 1;

  std::shared_ptr<BugleInfo> mData;
  DESCRIBED(GetBugleInfoEvent)
};

class GetFreeBugleEvent : public ZVSnsEvent {
 public:
  struct FreeBugleData {
    int free_bugle = -1;
    int union_bugle = -1;
    int invite_bugle = -1;
    DESCRIBED(FreeBugleData)
  };

  std::shared_ptr<FreeBugleData> Data();
  int FreeBugleNumber();
  int FreeRecruitNumber();
  int FreeAskNumber();

 private:
  static constexpr const char* api_name = "boardcast.bugle";
  DESCRIBED(GetFreeBugleEvent)
};
