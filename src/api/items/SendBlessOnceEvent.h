// Asking the gods for blessings, and selling what they give or putting it into the bag.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/ZVSnsEvent.h"

struct BlessingItemData;

class SendBlessOnceEvent : public ZVSnsEvent {
 public:
  struct BlessData {
    int code = 0;
    std::vector<std::string> open_blessing;  // gods that can be asked now
    std::vector<std::shared_ptr<BlessingItemData>> items;
    int gold = -1;  // that the player has left; below 0: not told
    ServerResData res;
    DESCRIBED(BlessData)
  };

  void SetRequestData(int godNumber);  // the god's rank in the table
  std::shared_ptr<BlessData> Data();

 private:
  static constexpr const char* api_name = "Blessing.bless";
  DESCRIBED(SendBlessOnceEvent)
};

class SendBlessVipEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<SendBlessOnceEvent::BlessData> Data();

 private:
  static constexpr const char* api_name = "Blessing.vipBless";
  DESCRIBED(SendBlessVipEvent)
};

// Opens the best god for gems.
class SendBlessSummonEvent : public ZVSnsEvent {
 public:
  struct BlessSummonData {
    int code = 0;
    std::vector<std::string> open_blessing;
    int gem = -1;  // that the player has left; below 0: not told
    DESCRIBED(BlessSummonData)
  };

  std::shared_ptr<BlessSummonData> Data();

 private:
  static constexpr const char* api_name = "Blessing.buyAdvancedBless";
  DESCRIBED(SendBlessSummonEvent)
};

struct SendSellOnceEvent_BlessSellOnceData {
  int code = 0;
  std::vector<std::shared_ptr<BlessingItemData>> items;
  int gold = -1;  // that the player has now; below 0: not told
  DESCRIBED(SendSellOnceEvent_BlessSellOnceData)
};

class SendSellOnceEvent : public ZVSnsEvent {
 public:
  using BlessSellOnceData = SendSellOnceEvent_BlessSellOnceData;

  void SetRequestData(const std::vector<std::string>& guids);
  std::shared_ptr<BlessSellOnceData> Data();

 private:
  static constexpr const char* api_name = "Blessing.sellItems";
  DESCRIBED(SendSellOnceEvent)
};

class SendSellLowsEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<SendSellOnceEvent::BlessSellOnceData> Data();

 private:
  static constexpr const char* api_name = "Blessing.sellLowItems";
  DESCRIBED(SendSellLowsEvent)
};

class SendToBagOnceEvent : public ZVSnsEvent {
 public:
  struct ToBagOnceData {
    int code = 0;
    std::vector<std::shared_ptr<BlessingItemData>> items;
    DESCRIBED(ToBagOnceData)
  };

  void SetRequestData(const std::vector<std::string>& guids);
  std::shared_ptr<ToBagOnceData> Data();

 private:
  static constexpr const char* api_name = "Blessing.saveToBag";
  DESCRIBED(SendToBagOnceEvent)
};

class SendToBagHighsEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<SendToBagOnceEvent::ToBagOnceData> Data();

 private:
  static constexpr const char* api_name = "Blessing.saveAllHighToBag";
  DESCRIBED(SendToBagHighsEvent)
};
