// Blessings are items of a kind of their own. These requests read them, sort the blessing bag and
// set up to which quality they are composed by themselves.
#pragma once

#include "net/requests/ZVSnsEvent.h"

struct BlessingItemData;

class GetBlessingDataEvent : public ZVSnsEvent {
 public:
  struct BlessingData {
    int code = 0;
    std::vector<std::string> open_blessing;  // gods that can be asked now
    std::vector<std::shared_ptr<BlessingItemData>> lottery_bag;
    int lottery_bag_size = 0;
    int bag_free_place = 0;
    int vip_times = 0;
    int gem = -1, gold = -1;  // below 0: not told
    DESCRIBED(BlessingData)
  };

  std::shared_ptr<BlessingData> Data();

 private:
  static constexpr const char* api_name = "Blessing.getBlessingData";
  DESCRIBED(GetBlessingDataEvent)
};

class GetBlessBagEvent : public ZVSnsEvent {
 public:
  struct BlessBagData {
    int code = 0;
    std::vector<std::shared_ptr<BlessingItemData>> player_bag;
    std::vector<std::shared_ptr<BlessingItemData>> equip, army, build;  // worn
    int bag_size = 0;
    DESCRIBED(BlessBagData)
  };

  std::shared_ptr<BlessBagData> Data();

 private:
  static constexpr const char* api_name = "Blessing.getBag";
  DESCRIBED(GetBlessBagEvent)
};

class SendBlessBagMoveEvent : public ZVSnsEvent {
 public:
  struct MoveData {
    int code = 0;
    DESCRIBED(MoveData)
  };

  void SetRequestData(const BlessingItemData& data);  // once for each item
  std::shared_ptr<MoveData> Data();

 private:
  static constexpr const char* api_name = "Blessing.moveBagItems";
  DESCRIBED(SendBlessBagMoveEvent)
};

class GetBlessMaxQualityEvent : public ZVSnsEvent {
 public:
  struct GetMaxQualityData {
    int code = 0;
    int max_quality = 0;
    DESCRIBED(GetMaxQualityData)
  };

  std::shared_ptr<GetMaxQualityData> Data();

 private:
  static constexpr const char* api_name = "Blessing.getMaxQuality";
  DESCRIBED(GetBlessMaxQualityEvent)
};

class SendBlessMaxQualityEvent : public ZVSnsEvent {
 public:
  struct SetMaxQualityData {
    int code = 0;
    DESCRIBED(SetMaxQualityData)
  };

  void SetRequestData(int quality);
  std::shared_ptr<SetMaxQualityData> Data();

 private:
  static constexpr const char* api_name = "Blessing.setMaxQuality";
  DESCRIBED(SendBlessMaxQualityEvent)
};
