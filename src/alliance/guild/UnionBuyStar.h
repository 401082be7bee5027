// Requests of the alliance: players whom it may invite, and stars for its next level.
#pragma once

#include "game/player/Resource.h"
#include "game/player/ServerResData.h"
#include "net/requests/ZVSnsEvent.h"

class GetRandomPlayers : public ZVSnsEvent {
 public:
  void setData(int number);
  bool getData();  // takes over the list of players

 private:
  static constexpr const char* api_name = "union.getRandomPlayers";
  DESCRIBED(GetRandomPlayers)
};

struct StarPriceData {
  Resource Res = RESOURCE_Diamond;
  int ResNumber = 0;
  DESCRIBED(StarPriceData)
};

class UnionGetStarprice : public ZVSnsEvent {
 public:
  void setData(int number);
  std::shared_ptr<StarPriceData> getData();  // hands the price to the alliance client

 private:
  static constexpr const char* api_name = "union.getStarPrice";
  DESCRIBED(UnionGetStarprice)
};

struct BuyStarData {
  int code = 0;
  int star = 0;  // of the alliance now
  std::shared_ptr<ServerResData> svRes;
  DESCRIBED(BuyStarData)
};

class UnionBuyStar : public ZVSnsEvent {
 public:
  void setData(int number);
  std::shared_ptr<BuyStarData> getData();  // takes over stars and resources

 private:
  static constexpr const char* api_name = "union.buyStar";
  DESCRIBED(UnionBuyStar)
};
