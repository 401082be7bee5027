// The leaderboards of players: of this server, of the world, and for caesar. Each goes into the
// player manager's list of its kind, the best first. After a refusal the list is empty.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class LBGetTopEvent : public ZVSnsEvent {
 public:
  void setData(int max);
  void getData();

 private:
  static constexpr const char* api_name = "leaderboard.getList";
  DESCRIBED(LBGetTopEvent)
};

class LBGetTopWorldEvent : public ZVSnsEvent {
 public:
  void setData(int max);
  void getData();

 private:
  static constexpr const char* api_name = "leaderboard.getList";
  DESCRIBED(LBGetTopWorldEvent)
};

class LBTopCaesarEvent : public ZVSnsEvent {
 public:
  void setData(int max);
  void getData();

 private:
  static constexpr const char* api_name = "leaderboard.getList";
  static constexpr int CaesarType = 3;
  DESCRIBED(LBTopCaesarEvent)
};
