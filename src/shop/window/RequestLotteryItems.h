// What the lottery machines can give, and a draw for a coin.
#pragma once

#include "net/requests/ZVSnsEvent.h"

struct LotteryAssets_Gift;

namespace EWarEvent {
struct Data;
}  // namespace EWarEvent

namespace Inv {
struct Item;
}  // namespace Inv

struct RequestLotteryItems_LotteryData {
  using Gifts = std::vector<std::shared_ptr<LotteryAssets_Gift>>;

  int nextTime = 0;  // when the prizes change
  // Belongs to this list of prizes, so a draw should pass the value from the list that the player
  // sees.
  int time = 0;      // sent back with each draw
  Gifts bronzeGifts, sliverGifts, goldGifts;

  // StardustData derives from this record, so the destructor is virtual.
  virtual ~RequestLotteryItems_LotteryData() = default;
  DESCRIBED(RequestLotteryItems_LotteryData)
};

class RequestLotteryItems : public ZVSnsEvent {
 public:
  using LotteryData = RequestLotteryItems_LotteryData;

  std::shared_ptr<LotteryData> Data();

 private:
  static constexpr const char* api_name = "lottery.requestItems";
  DESCRIBED(RequestLotteryItems)
};

// One coin and what it can win. Here the prizes are grouped by coin, where the plain lottery has a
// fixed list for each of three metals.
struct RequestStardustItems_GiftData {
  std::string item_code;  // of the coin
  std::vector<std::shared_ptr<LotteryAssets_Gift>> awards;
  DESCRIBED(RequestStardustItems_GiftData)
};

// Takes nextTime and time from the plain lottery's record, so a stardust draw finds its time in
// the same place.
struct RequestStardustItems_StardustData : RequestLotteryItems_LotteryData {
  int code = 0;
  std::vector<std::shared_ptr<RequestStardustItems_GiftData>> gifts;
  DESCRIBED(RequestStardustItems_StardustData)
};

class RequestStardustItems : public ZVSnsEvent {
 public:
  using GiftData = RequestStardustItems_GiftData;
  using StardustData = RequestStardustItems_StardustData;

  std::shared_ptr<StardustData> Data();

 private:
  static constexpr const char* api_name = "lottery.requestStardust";
  DESCRIBED(RequestStardustItems)
};

struct UseLotteryItem_LotteryData {
  int code = 0;
  // To be matched with the uid of a gift in the list fetched before, so that list must still be at
  // hand when the reply comes.
  int drop_item = 0;                    // uid of the prize
  std::shared_ptr<Inv::Item> use_item;  // the coin, as it is now
  int next_time = 0;
  DESCRIBED(UseLotteryItem_LotteryData)
};

class UseLotteryItem : public ZVSnsEvent {
 public:
  using LotteryData = UseLotteryItem_LotteryData;

  // item_guid names the coin to be used, and time is the one that came with the list.
  void SetData(const std::string& item_guid, int time);
  std::shared_ptr<LotteryData> Data();

 private:
  static constexpr const char* api_name = "lottery.useItem";
  DESCRIBED(UseLotteryItem)
};

// Stands beside UseLotteryItem and does not derive from it, though it shares that class's reply
// record; a field added to one SetData is not sent by the other.
class UseStardustItem : public ZVSnsEvent {
 public:
  void SetData(const std::string& item_guid, int time);
  std::shared_ptr<UseLotteryItem_LotteryData> Data();

 private:
  static constexpr const char* api_name = "lottery.useStardust";
  DESCRIBED(UseStardustItem)
};
