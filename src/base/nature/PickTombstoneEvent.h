// Collects all tombstones of the player's base.
#pragma once

#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

struct ServerResData;

struct ServerTombstoneData : QuvData::BaseServerData {
  std::shared_ptr<ServerResData> res;  // what the player has now
  DESCRIBED(ServerTombstoneData)
};

namespace QuvData {

class PickTombstoneEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<ServerTombstoneData> Data();

 private:
  static constexpr const char* api_name = "build.pickTombstone";
  DESCRIBED(PickTombstoneEvent)
};

}  // namespace QuvData
