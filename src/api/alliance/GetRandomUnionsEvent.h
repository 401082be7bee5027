// Lists of alliances: some to join, those of a name, the best. Each goes into the player manager's
// list of its kind; the functions give false when the server refuses.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class GetRandomUnionsEvent : public ZVSnsEvent {
 public:
  void setData(int limit);
  bool getData();

 private:
  static constexpr const char* api_name = "union.getRandomUnions";
  DESCRIBED(GetRandomUnionsEvent)
};

class GetUnionsWithNameEvent : public ZVSnsEvent {
 public:
  void setData(const std::string& searchName, int limit);
  bool getData();

 private:
  static constexpr const char* api_name = "union.getUnionsWithName";
  DESCRIBED(GetUnionsWithNameEvent)
};

class GetTopUnionsEvent : public ZVSnsEvent {
 public:
  void setData(int start, int num);  // always from the first on
  bool getData();

 private:
  static constexpr const char* api_name = "leaderboard.getList";
  DESCRIBED(GetTopUnionsEvent)
};
