#pragma once

#include "net/ZVSnsEvent.h"

struct RequestLotteryItems_LotteryData;
struct RequestStardustItems_GiftData;
struct RequestStardustItems_StardustData;
struct UseLotteryItem_LotteryData;

struct RequestLotteryItems : ZVSnsEvent {
  using LotteryData = RequestLotteryItems_LotteryData;
  DESCRIBED(RequestLotteryItems)
};

struct RequestLotteryItems_LotteryData {
  virtual ~RequestLotteryItems_LotteryData() = default;
  DESCRIBED(RequestLotteryItems_LotteryData)
};

struct RequestStardustItems : ZVSnsEvent {
  using GiftData = RequestStardustItems_GiftData;
  using StardustData = RequestStardustItems_StardustData;
  DESCRIBED(RequestStardustItems)
};

struct RequestStardustItems_GiftData {
  DESCRIBED(RequestStardustItems_GiftData)
};

struct RequestStardustItems_StardustData : RequestLotteryItems_LotteryData {
  DESCRIBED(RequestStardustItems_StardustData)
};

struct UseLotteryItem : ZVSnsEvent {
  using LotteryData = UseLotteryItem_LotteryData;
  DESCRIBED(UseLotteryItem)
};

struct UseLotteryItem_LotteryData {
  DESCRIBED(UseLotteryItem_LotteryData)
};

struct UseStardustItem : ZVSnsEvent {
  DESCRIBED(UseStardustItem)
};
