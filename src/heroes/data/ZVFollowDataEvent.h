// A hero begins to follow another, or stops.
#pragma once

#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

namespace QuvData {

// Declares the requests that tie one hero to a master or untie him, with one reply type for both.
// The base class owns the parsing, so the derived events differ only in their parameters and
// api_name.
struct PlayerDataExtra;

struct ServerFollowData : BaseServerData {
  std::shared_ptr<PlayerDataExtra> player_extra;  // with all relations that are left
  DESCRIBED(ServerFollowData)
};

class ZVFollowDataEvent : public ZVSnsEvent {
 public:
  const std::shared_ptr<ServerFollowData>& Data();

 private:
  // Null until the first call of Data, which hands out this same record every time.
  std::shared_ptr<ServerFollowData> mData;
  DESCRIBED(ZVFollowDataEvent)
};

class ZVAddFollowEvent : public ZVFollowDataEvent {
 public:
  void SetData(int master_hero_id, int follow_hero_id);

 private:
  static constexpr const char* api_name = "hero.addFollow";
  DESCRIBED(ZVAddFollowEvent)
};

class ZVRemoveFollowEvent : public ZVFollowDataEvent {
 public:
  // Names the master alone; the request does not say who followed him.
  void SetData(int master_hero_id);

 private:
  static constexpr const char* api_name = "hero.removeFollow";
  DESCRIBED(ZVRemoveFollowEvent)
};

}  // namespace QuvData
